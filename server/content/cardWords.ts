import type { LanguageCode } from '../../src/core/language';
import type { HomographFile } from '../../src/data/homographFile';
import { readData } from './readData';
import { readEverydayWords } from './sentenceWords';

/** A rule for these letters only; others name any word with them. */
const IS_PLAIN = /^[\p{L}\p{M}\p{N}'’ |-]+$/u;

/** What the card of a pressed word may name and speak, whatever the books call it: they write ¡madre mía! */
export function cardWords(language: LanguageCode): string[] {
  const { rules = [] } = readData<HomographFile>(language, 'homographs') ?? {};
  return [
    ...readEverydayWords(language).map(({ word }) => word),
    ...rules.flatMap(
      ({ word, token }) => word ?? (IS_PLAIN.test(token) ? token.toLowerCase().split('|') : []),
    ),
  ];
}
