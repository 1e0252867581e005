import type { PracticeWord } from '../../../core/records/practice';
import { shuffle } from '../../../core/shuffle';
import { soundBeside } from '../../../learning/forms/readingBeside';
import type { GameQueueItem } from '../frame/gameRecords';
import { queueItem } from '../frame/queueItem';

export interface PairCard {
  id: string;
  /** The word that both cards of a pair share. */
  wordId: string;
  type: 'word' | 'translation';
  text: string;
  reading?: string;
  latin?: string;
  matched: boolean;
}

export interface PairBoard {
  cards: PairCard[];
  selected: string | null;
  /** The last two cards that did not fit. */
  wrong: string[];
  cleared: number;
  mistakes: number;
  /** Pairs in a row without a mistake. */
  combo: number;
}

export const buildCards = (words: PracticeWord[]): PairCard[] =>
  shuffle(
    words.flatMap(({ id, word: text, kanaReading, romajiReading, translation }) => {
      const sound = soundBeside({ word: text, reading: kanaReading, romajiReading });
      return [
        { id: `w-${id}`, wordId: id, type: 'word', text, ...sound, matched: false } as const,
        { id: `t-${id}`, wordId: id, type: 'translation', text: translation, matched: false } as const,
      ];
    }),
  );

export const dealBoard = (words: PracticeWord[]): PairBoard => ({
  cards: buildCards(words),
  selected: null,
  wrong: [],
  cleared: 0,
  mistakes: 0,
  combo: 0,
});

export const isCleared = ({ cards, cleared }: PairBoard): boolean => cleared * 2 === cards.length;

/**
 * Two words may share a meaning or a spelling, and their cards then look alike. When the texts of the two tapped cards
 * belong together, alike cards swap their pairs, so that the rest of the board can still be solved.
 */
function asPair(cards: PairCard[], one: PairCard, other: PairCard): PairCard[] | null {
  if (one.wordId === other.wordId) return cards;
  const open = cards.filter(({ matched }) => !matched);
  const twins = (card: PairCard) =>
    open.filter(({ type, text }) => type === card.type && text === card.text).map(({ wordId }) => wordId);
  const others = twins(other);
  const wordId = twins(one).find((id) => others.includes(id));
  if (wordId === undefined) return null;
  return cards.map((card) => {
    const moved = card.type === one.type ? one : other;
    if (card.id === moved.id) return { ...card, wordId };
    return card.wordId === wordId ? { ...card, wordId: moved.wordId } : card;
  });
}

/** What a tap on a card makes of the board. */
export function pickCard(board: PairBoard, id: string): PairBoard {
  const picked = board.cards.find((card) => card.id === id);
  const first = board.cards.find((card) => card.id === board.selected);
  if (!picked || picked.matched) return board;
  if (first === picked) return { ...board, selected: null };
  if (!first || first.type === picked.type) return { ...board, selected: id };

  const cards = asPair(board.cards, first, picked);
  if (!cards) {
    return { ...board, selected: null, wrong: [first.id, id], mistakes: board.mistakes + 1, combo: 0 };
  }
  const isPair = (card: PairCard) => card.id === first.id || card.id === id;
  return {
    ...board,
    selected: null,
    cards: cards.map((card) => (isPair(card) ? { ...card, matched: true } : card)),
    cleared: board.cleared + 1,
    combo: board.combo + 1,
  };
}

/** A whole percentage: ten pairs with two mistakes give 83. */
export const pairAccuracy = (pairs: number, mistakes: number): number =>
  pairs > 0 ? Math.round((100 * pairs) / (pairs + mistakes)) : 0;

export function pairQueue(words: PracticeWord[], { cards }: PairBoard): GameQueueItem[] {
  const done = new Set(cards.filter(({ matched }) => matched).map(({ wordId }) => wordId));
  const current = words.find(({ id }) => !done.has(id))?.id;
  return words.map((word) => ({
    ...queueItem(word, done.has(word.id) ? 'done' : word.id === current ? 'current' : 'pending'),
    translation: word.translation,
  }));
}
