import { cutCantonese } from './cantoneseText';
import { cutWithKnownWords, type KnownWords } from './knownWords';
import type { LookupPiece } from './lookupPieces';
import { tokenizeLookupText } from './lookupTokenizer';
import { analysedLanguage } from './scripts';
import { cutThai, cutThaiByHost } from './thai/thaiText';
import { cutUnspaced } from './unspacedText';

const merged = new WeakMap<KnownWords, WeakMap<readonly string[], readonly string[]>>();

/** The terms of a page with the words of the language: one list for all texts of the page. */
function allTerms(known: KnownWords, terms: readonly string[]): readonly string[] {
  if (terms.length === 0) return known.words;
  const lists = merged.get(known) ?? new WeakMap<readonly string[], readonly string[]>();
  merged.set(known, lists);
  const all = lists.get(terms) ?? [...terms, ...known.words];
  lists.set(terms, all);
  return all;
}

/** The text in pieces that can be pressed: whatever is known stays whole, the terms of the page first. */
export function cutText(
  text: string,
  language: string,
  terms: readonly string[],
  known: KnownWords,
): LookupPiece[] {
  const own = analysedLanguage(language);
  if (language === 'yue') return cutCantonese(text, allTerms(known, terms), known.unexplained);
  if (own === 'th') return cutThai(text, terms, known.words);
  if (own === 'ja') return cutUnspaced(text, own, terms, known.japanese);
  return cutWithKnownWords(text, language, terms, known, (part) => tokenizeLookupText(part, language, terms));
}

/** Better pieces where the host has its own segmenter, which only Thai needs; null for every other language. */
export async function cutTextByHost(
  text: string,
  language: string,
  terms: readonly string[],
  known: KnownWords,
): Promise<LookupPiece[] | null> {
  if (analysedLanguage(language) !== 'th') return null;
  return cutThaiByHost(text, terms, known.words);
}
