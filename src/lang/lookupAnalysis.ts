import { IRREGULAR_ENGLISH } from './forms/irregularEnglish';
import { japaneseInflectionCandidates } from './japanese/japaneseInflection';
import { koreanMorphologyCandidates } from './korean/koreanMorphology';
import { cleanLookupToken, JAPANESE_FUNCTION_WORDS } from './offeredWords';
import { analysedLanguage } from './scripts';

export interface LookupTokenAnalysis {
  /** The word as it stands in the text, without punctuation. */
  originalToken: string;
  /** Every form under which the dictionary may know it, the word itself first. */
  candidates: string[];
  /** The form that is tried first, and shown while nothing better is known. */
  preferredTerm: string;
}

const ENGLISH_IRREGULAR_LEMMAS = new Map(
  Object.entries(IRREGULAR_ENGLISH).flatMap(([lemma, forms]) =>
    forms.split(' ').map((form) => [form, lemma] as const),
  ),
);

/** The one form that an English word may be an inflection of. */
function englishForms(token: string): string[] {
  const word = token.toLowerCase();
  const lemma = ENGLISH_IRREGULAR_LEMMAS.get(word);
  if (lemma) return [lemma];
  if (word.length > 4 && word.endsWith('ies')) return [`${word.slice(0, -3)}y`];
  if (word.length > 4 && word.endsWith('es')) return [word.slice(0, -2)];
  if (word.length > 3 && /[^s]s$/.test(word)) return [word.slice(0, -1)];
  if (word.length > 5 && word.endsWith('ing')) return [word.slice(0, -3)];
  if (word.length > 4 && word.endsWith('ed')) return [word.slice(0, -2)];
  return [];
}

const DERIVED = /(.+)(?:시키다|되다|하다|이다)$/;

function preferredKorean(token: string, forms: string[]): string | undefined {
  const nouns = new Set(forms.map((form) => DERIVED.exec(form)?.[1]));
  const short = token.length === 2 && token.endsWith('요') ? `${token[0]}다` : null;
  const dictionaryForm = forms.find((form) => form.endsWith('다'));
  return (
    forms.find((form) => nouns.has(form)) ??
    (dictionaryForm === short ? dictionaryForm : undefined) ??
    forms.find((form) => form.length < token.length && token.startsWith(form) && !form.endsWith('다')) ??
    dictionaryForm ??
    forms[0]
  );
}

/** A longer token is a text without blanks: to try all its endings would take minutes. */
const LONGEST_WORD = 100;

/** Guesses the dictionary form of a tapped word. */
export function analyzeLookupToken(token: string, language: string): LookupTokenAnalysis {
  const originalToken = cleanLookupToken(token);
  if (originalToken.length > LONGEST_WORD) {
    return { originalToken, candidates: [originalToken], preferredTerm: originalToken };
  }
  const own = analysedLanguage(language);
  let forms: string[] = [];
  if (own === 'en') forms = englishForms(originalToken);
  if (own === 'kr') forms = koreanMorphologyCandidates(originalToken);
  if (own === 'ja' && !JAPANESE_FUNCTION_WORDS.has(originalToken)) {
    forms = japaneseInflectionCandidates(originalToken);
  }
  const preferred = own === 'kr' ? preferredKorean(originalToken, forms) : forms[0];
  return {
    originalToken,
    candidates: [...new Set([originalToken, ...forms])].filter(Boolean),
    preferredTerm: preferred ?? originalToken,
  };
}
