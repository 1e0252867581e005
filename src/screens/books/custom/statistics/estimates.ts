import type { CustomBook } from '../../../../core/records/customBook';
import type { MessageKey } from '../../../../i18n/messages';
import type { MessageValues } from '../../../../i18n/translate';

/** A part of the book, as a share of its words. */
interface Share {
  label: MessageKey;
  values?: MessageValues;
  share: number;
}

export interface Chart {
  title: MessageKey;
  shares: Share[];
}

const levels = (label: MessageKey, shares: number[]): Share[] =>
  shares.map((share, i) => ({ label, values: { lv: i + 1 }, share }));

// Not counted for own books: these are usual shares, and the texts say so.

export const DISTRIBUTION: Chart[] = [
  {
    title: 'profile.posDist',
    shares: [
      { label: 'profile.posNoun', share: 0.4 },
      { label: 'profile.posVerb', share: 0.3 },
      { label: 'profile.posAdjective', share: 0.15 },
      { label: 'profile.posAdverb', share: 0.1 },
      { label: 'profile.posOther', share: 0.05 },
    ],
  },
  { title: 'profile.difficultyDist', shares: levels('profile.difficultyLv', [0.2, 0.3, 0.3, 0.15, 0.05]) },
  { title: 'profile.importanceDist', shares: levels('profile.importanceLv', [0.1, 0.2, 0.4, 0.2, 0.1]) },
];

export const SOURCES: Chart = {
  title: 'profile.sourceDist',
  shares: [
    { label: 'profile.manualAdd', share: 0.4 },
    { label: 'profile.bookImported', share: 0.35 },
    { label: 'profile.tabSaved', share: 0.15 },
    { label: 'common.search', share: 0.1 },
  ],
};

/** How many words each share is, and how long its bar: the longest one fills the line. */
export function chartRows({ shares }: Chart, words: number) {
  const counts = shares.map(({ share }) => Math.floor(words * share));
  const most = Math.max(1, ...counts);
  return shares.map(({ share, ...row }, i) => {
    const count = counts[i] ?? 0;
    return { ...row, figures: `${count} · ${(share * 100).toFixed(1)}%`, length: (count / most) * 100 };
  });
}

const share = ({ wordCount, masteredCount = 0 }: CustomBook) =>
  wordCount === 0 ? 0 : (masteredCount / wordCount) * 100;

export const progressPercent = (book: CustomBook): number => Math.round(share(book));

export const learningEstimates = (book: CustomBook) => ({
  accuracy: `${share(book).toFixed(1)}%`,
  averageReviews: '3.2',
  reviews: book.wordCount * 3,
});
