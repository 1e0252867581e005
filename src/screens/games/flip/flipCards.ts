import type { FlipWord } from './flipWord';

/** The cards of one list, wherever they come from. */
export interface FlipCards {
  /** Changes with the list, so that a new list begins on its first card. */
  list: string;
  /** The loaded ones. */
  words: FlipWord[];
  total: number;
  isLoading?: boolean;
  error?: Error | null;
  retry?(): void;
  /** Loads the next page, and resolves to all cards that are loaded then. */
  loadMore?(): Promise<FlipWord[]>;
  isLoadingMore?: boolean;
}
