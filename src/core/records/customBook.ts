/** "review" and "reading_auto" belong to the server; the learner cannot delete them. */
export type CustomBookType = 'custom' | 'favorite' | 'imported' | 'review' | 'reading_auto';

export interface CustomBook {
  id: string;
  name: string;
  description?: string;
  bookType: CustomBookType;
  wordCount: number;
  learnedCount?: number;
  masteredCount?: number;
}

export interface CustomBookStats {
  totalBooks: number;
  totalWords: number;
  masteredWords: number;
}

export interface CustomBookWord {
  id: string;
  /** The dictionary word that it was taken from. */
  systemWordId?: string;
  word: string;
  reading?: string;
  pronunciation?: string;
  translation?: string;
  translationLong?: string;
  partOfSpeech?: string;
  memoryTip?: string;
  userNote?: string;
  exampleSentence?: string;
  exampleTranslation?: string;
  audioUrl?: string;
  status: 'new' | 'learning' | 'mastered';
  nextReviewAt?: string;
}

export interface Pagination {
  total: number;
  totalPages: number;
}

export interface CustomBookWordPage {
  items: CustomBookWord[];
  pagination: Pagination;
}

/** The custom books that hold a word. */
export interface CollectedStatus {
  /** Whether there is any. */
  collected: boolean;
  books: string[];
}

export interface SystemWordHit {
  id: string;
  word: string;
  reading?: string;
  translation?: string;
  courseName?: string;
  isInBook: boolean;
}
