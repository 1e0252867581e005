import type { FlipWord } from './flipWord';

/** The cards of one list, wherever they come from. */
export interface FlipCards {
  /** Changes with the list: another one begins on its first card. */
  list: string;
  /** Those that are here. */
  words: FlipWord[];
  total: number;
  isLoading?: boolean;
  error?: Error | null;
  retry?(): void;
  /** Brings the next page, and answers all cards that are here then. */
  loadMore?(): Promise<FlipWord[]>;
  isLoadingMore?: boolean;
}
