/** How well a learned word is remembered, as the server judges it. */
export type LibraryState = 'mastered' | 'permanent' | 'fuzzy' | 'forgotten' | 'ignored';

export type LibrarySort = 'strength' | 'next_review' | 'recent';

export type LibraryWordAction = 'permanent' | 'resume' | 'relearn' | 'wrong' | 'ignore' | 'unignore';

/** `learned` counts every learned word of the scope; a missing state counts 0. */
export type LibraryCounts = { learned: number } & Partial<Record<LibraryState, number>>;

export interface LibraryBookSummary {
  id: string;
  name: string;
  description?: string;
  bookCover?: string;
  totalWords: number;
  isActive: boolean;
  completed: boolean;
  masteryPercent: number;
  lastStudiedAt?: string;
  counts: LibraryCounts;
}

export interface LibraryOverview {
  books: LibraryBookSummary[];
  counts: LibraryCounts;
  masteryPercent: number;
  studyDays: number;
  dueCount: number;
  wrongBookCount: number;
  dailyNewWords: number;
}

export interface LibraryForecastDay {
  date: string;
  count: number;
}

export interface LibraryRecordDay {
  date: string;
  new: number;
  review: number;
}

export interface LibraryBookDetail {
  book: Omit<LibraryBookSummary, 'lastStudiedAt'>;
  startedAt?: string;
  estimatedFinish?: string;
  dailyNewWords: number;
  /** Words of the book that are not learned yet. */
  remaining: number;
  dueToday: number;
  overdue: number;
  /** The first day is today. */
  forecast: LibraryForecastDay[];
  record: LibraryRecordDay[];
  studyDays: number;
  avgDailySeconds: number;
  accuracyPercent: number;
  avgReviews: number;
}

export interface LibraryWord {
  id: string;
  word: string;
  pronunciation?: string;
  translation: string;
  languageCode?: string;
  state: LibraryState;
  /** 0 to 5. */
  strength: number;
  reviewCount: number;
  correctCount: number;
  totalErrors?: number;
  overdue?: boolean;
  firstLearnedAt?: string;
  lastReviewAt?: string;
  nextReviewAt?: string;
}

export interface LibraryWordsPage {
  records: LibraryWord[];
  page: number;
  pageSize: number;
  total: number;
  counts: LibraryCounts;
}

/** A member that is left out does not narrow the list. */
export interface LibraryWordFilter {
  bookId?: string;
  state?: LibraryState;
  search?: string;
  sort?: LibrarySort;
}
