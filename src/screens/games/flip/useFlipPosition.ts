import { useEffect, useRef, useState } from 'react';
import { toast } from '../../../ui/toasts';
import type { FlipCards } from './flipCards';
import type { FlipWord } from './flipWord';

/** The learner's place among the cards. Missing cards are loaded on the way. */
export function useFlipPosition({ list, words, total, loadMore, isLoadingMore }: FlipCards) {
  const [place, setPlace] = useState({ list, index: 0 });
  if (place.list !== list) setPlace({ list, index: 0 });
  const index = Math.max(0, Math.min(place.index, words.length - 1));

  /** Counts the learner's moves, so that a late answer to an earlier one is ignored. */
  const wishes = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with its list, or with the page, a wish is over
  useEffect(() => () => void wishes.current++, [list]);

  function goTo(next: number): void {
    wishes.current++;
    setPlace({ list, index: next });
  }

  /** Resolves to the cards once the wanted one is loaded or there are no more. */
  async function reach(wanted: number): Promise<FlipWord[] | undefined> {
    const wish = ++wishes.current;
    let here = words;
    while (wanted >= here.length && loadMore) {
      const before = here.length;
      try {
        here = await loadMore();
      } catch (error) {
        if (wish === wishes.current) toast.error((error as Error).message);
        return undefined;
      }
      if (wish !== wishes.current) return undefined;
      if (here.length <= before) break;
    }
    return here;
  }

  return {
    index,
    restart: () => goTo(0),
    previous: () => goTo(Math.max(0, index - 1)),
    async next() {
      if (isLoadingMore || index + 1 >= total) return;
      const here = await reach(index + 1);
      if (here && index + 1 < here.length) goTo(index + 1);
    },
    async jump() {
      const wanted = Math.floor(Math.random() * total);
      const here = await reach(wanted);
      if (here?.length) goTo(Math.min(wanted, here.length - 1));
    },
  };
}
