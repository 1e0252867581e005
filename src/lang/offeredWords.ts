import { analysedLanguage, HANGUL, JAPANESE, THAI } from './scripts';

/** Particles and copulas that nobody needs to look up. */
export const JAPANESE_FUNCTION_WORDS: ReadonlySet<string> = new Set(
  `は が を に へ で と の も や か ね よ な だ
  から まで より って では には とは のは ても でも です`.split(/\s+/),
);

const KEPT = /[\p{L}\p{N}]\p{M}*|['’-]/gu;

/** The token without spaces, punctuation and symbols. Marks stay on their letters. */
export const cleanLookupToken = (token: string): string => token.match(KEPT)?.join('') ?? '';

const OWN_LETTER = {
  en: /[A-Za-z]/,
  kr: new RegExp(`[${HANGUL}]`),
  ja: new RegExp(`[${JAPANESE}]`),
  th: new RegExp(`[${THAI}]`),
};

/** Whether a piece is worth a look into the dictionary. */
export function shouldOfferLookup(piece: string, language: string): boolean {
  const word = cleanLookupToken(piece);
  const own = analysedLanguage(language);
  if (own === null) return word.replace(/\p{M}/gu, '').length > 1;
  return OWN_LETTER[own].test(word) && !(own === 'ja' && JAPANESE_FUNCTION_WORDS.has(word));
}
