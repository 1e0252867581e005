import type { CustomBook, CustomBookType, CustomBookWord } from '../../../core/records/customBook';
import type { MessageKey } from '../../../i18n/messages';
import type { ThemeColors } from '../../../ui/theme/colors';

interface BookKind {
  /** The colour of the book's progress. */
  color: keyof ThemeColors;
  canDelete: boolean;
  /** Whether the learner names and fills it. */
  canFill: boolean;
}

const OWN: BookKind = { color: 'accent', canDelete: true, canFill: true };

const KINDS: Record<CustomBookType, BookKind> = {
  custom: OWN,
  imported: { ...OWN, color: 'blue' },
  favorite: { ...OWN, canDelete: false },
  review: { color: 'amber', canDelete: false, canFill: false },
  reading_auto: { color: 'olive', canDelete: false, canFill: true },
};

/** A kind that this client does not know yet is treated as one of the learner's own. */
export const kindOf = ({ bookType }: Pick<CustomBook, 'bookType'>): BookKind => KINDS[bookType] ?? OWN;

/** The server fills it with words to strengthen: taken out of it, a word counts as mastered. */
export const isReviewBook = ({ bookType }: Pick<CustomBook, 'bookType'>): boolean => bookType === 'review';

export type BookFilter = 'all' | CustomBookType;

/** In the order of their chips; books of other kinds show under “all”. */
export const BOOK_FILTERS: { key: BookFilter; label: MessageKey }[] = [
  { key: 'all', label: 'common.all' },
  { key: 'review', label: 'profile.cb.focus' },
  { key: 'favorite', label: 'profile.cb.saved' },
  { key: 'custom', label: 'profile.cb.custom' },
  { key: 'imported', label: 'profile.cb.imported' },
];

export type CustomWordStatus = CustomBookWord['status'];

export const STATUS_LABELS = {
  new: 'profile.newWord',
  learning: 'profile.statusLearning',
  mastered: 'profile.statusMastered',
} as const satisfies Record<CustomWordStatus, MessageKey>;

export const WORD_STATUSES: CustomWordStatus[] = ['new', 'learning', 'mastered'];

/** How many words of a book stand where. */
export function wordCounts({ wordCount, learnedCount = 0, masteredCount = 0 }: CustomBook) {
  const fresh = Math.max(0, wordCount - learnedCount - masteredCount);
  return { all: wordCount, new: fresh, learning: learnedCount, mastered: masteredCount };
}

export const masteredPercent = ({ wordCount, masteredCount = 0 }: CustomBook): number =>
  Math.min(100, (masteredCount / Math.max(1, wordCount)) * 100);
