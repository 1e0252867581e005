import { getCantoneseContentPreference } from '../../../core/cantonesePreference';
import type { LanguageCode } from '../../../core/language';
import type { PracticeWord } from '../../../core/records/practice';
import { builtInEntry } from '../../../dictionary/builtInBook';
import { cantoneseSpelling } from '../../../dictionary/cantoneseForm';
import { useBuiltInWords } from '../../../dictionary/useBuiltInWords';

/** Loads what `simplifiedSpelling` reads. */
export function useSimplifiedSpellings(words: readonly PracticeWord[], language: LanguageCode): void {
  useBuiltInWords(language === 'yue' ? words.map(({ id }) => id) : []);
}

/** A Cantonese word as a keyboard for Simplified Chinese writes it, whichever characters the learner reads. */
export function simplifiedSpelling({ id }: PracticeWord): string | undefined {
  const entry = builtInEntry(id);
  const { dialect } = getCantoneseContentPreference();
  return entry?.cantonese && cantoneseSpelling(entry, { script: 'hans', dialect }).word;
}
