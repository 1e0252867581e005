import { PRODUCTION_MEDIA_ORIGIN } from '../../src/core/api/apiConfig';
import type { LanguageCode } from '../../src/core/language';
import { recordingKey } from '../../src/core/sound/recordingKey';
import { booksOf } from '../content/books';
import { examplesOf } from '../content/dictionary';
import { hasVoice } from './speech';

/** Where a text can be heard. */
export const clipAddress = (language: LanguageCode, text: string): string | undefined =>
  hasVoice(language)
    ? `${PRODUCTION_MEDIA_ORIGIN}/speech/${language}/${encodeURIComponent(text)}.wav`
    : undefined;

/** The recordings of every word and example whose key begins with the two digits. */
export function recordings(language: LanguageCode, digits: string): Record<string, string> {
  const entries = booksOf(language).flatMap(({ words }) => [...words.values()]);
  const texts = entries.flatMap((entry) => [entry.word, ...examplesOf(entry).map(({ text }) => text)]);
  return Object.fromEntries(
    texts.flatMap((text) => {
      const key = recordingKey(language, text);
      const address = key.startsWith(digits) ? clipAddress(language, text) : undefined;
      return address ? [[key, address]] : [];
    }),
  );
}
