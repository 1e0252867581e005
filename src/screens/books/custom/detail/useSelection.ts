import { useState } from 'react';
import type { CustomBookWord } from '../../../../core/records/customBook';

/** In the order in which they were chosen, including those of other pages. */
type Selected = ReadonlyMap<string, CustomBookWord>;

const NONE: Selected = new Map();
const byId = (words: CustomBookWord[]): Selected => new Map(words.map((word) => [word.id, word]));

/** Words that the learner picks to delete them together. */
export function useSelection() {
  const [isSelecting, setSelecting] = useState(false);
  const [selected, setSelected] = useState(NONE);
  return {
    isSelecting,
    selected,
    /** Begins or ends the selection, in both cases with nothing selected. */
    flip() {
      setSelecting(!isSelecting);
      setSelected(NONE);
    },
    end() {
      setSelecting(false);
      setSelected(NONE);
    },
    toggle(word: CustomBookWord) {
      const next = new Map(selected);
      if (!next.delete(word.id)) next.set(word.id, word);
      setSelected(next);
    },
    selectOnly: (words: CustomBookWord[]) => setSelected(byId(words)),
  };
}

export type Selection = ReturnType<typeof useSelection>;
