import type { WordEntry } from '../data/wordFile';
import { builtInEntry, builtInNames, loadBuiltInWords, preloadGuestContent } from './builtInBook';

/** For tests: every entry of the built-in book with all that it says. */
export async function wholeBook(): Promise<WordEntry[]> {
  await preloadGuestContent();
  const ids = builtInNames().map(([id]) => id);
  await loadBuiltInWords(ids);
  return ids.flatMap((id) => builtInEntry(id) ?? []);
}
