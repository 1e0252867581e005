import { createHash } from 'node:crypto';
import { PRODUCTION_MEDIA_ORIGIN } from '../../src/core/api/apiConfig';
import type { LanguageCode } from '../../src/core/language';
import { booksOf } from '../content/books';
import { examplesOf } from '../content/dictionary';
import { hasVoice } from './speech';

/** Where a text can be heard. */
export const clipAddress = (language: LanguageCode, text: string): string | undefined =>
  hasVoice(language)
    ? `${PRODUCTION_MEDIA_ORIGIN}/speech/${language}/${encodeURIComponent(text)}.wav`
    : undefined;

// biome-ignore lint/suspicious/noControlCharactersInRegex: they count as blanks
const BLANKS = /[\x00-\x1f\s]+/g;

/** Clients look a text up by this key, so that the text itself never travels. */
function keyOf(language: LanguageCode, text: string): string {
  const normal = text.normalize('NFC').replace(BLANKS, ' ').trim();
  return createHash('sha256').update(`${language}\0${normal}`).digest('hex');
}

/** The recordings of every word and example whose key begins with the two digits. */
export function recordings(language: LanguageCode, digits: string): Record<string, string> {
  const entries = booksOf(language).flatMap(({ words }) => [...words.values()]);
  const texts = entries.flatMap((entry) => [entry.word, ...examplesOf(entry).map(({ text }) => text)]);
  return Object.fromEntries(
    texts.flatMap((text) => {
      const key = keyOf(language, text);
      const address = key.startsWith(digits) ? clipAddress(language, text) : undefined;
      return address ? [[key, address]] : [];
    }),
  );
}
