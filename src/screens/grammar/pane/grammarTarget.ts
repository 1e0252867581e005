import { storage } from '../../../core/storage/storage';

/** The category that the learner has chosen, for each learning language. */
const keyOf = (language: string) => `grammar-target:${language}`;

/** What is stored may be gone from the library: then the first one shows. */
export function readGrammarTarget(language: string, categories: readonly { id: string }[]): string | null {
  const stored = storage.getItem(keyOf(language));
  return (categories.find(({ id }) => id === stored) ?? categories[0])?.id ?? null;
}

export const writeGrammarTarget = (language: string, categoryId: string): boolean =>
  storage.setItem(keyOf(language), categoryId);
