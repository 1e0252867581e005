import type { LanguageCode } from '../../../core/language';
import { placesOf } from '../../../lang/wordPlaces';
import { CANTONESE_HOMOGRAPHS } from './cantoneseHomographs';
import { ENGLISH_HOMOGRAPHS } from './englishHomographs';
import { FRENCH_HOMOGRAPHS } from './frenchHomographs';
import { GERMAN_HOMOGRAPHS } from './germanHomographs';
import type { Homograph } from './homograph';
import { JAPANESE_HOMOGRAPHS } from './japaneseHomographs';
import { KOREAN_HOMOGRAPHS } from './koreanHomographs';
import { RUSSIAN_HOMOGRAPHS } from './russianHomographs';
import { SPANISH_HOMOGRAPHS } from './spanishHomographs';
import { THAI_HOMOGRAPHS } from './thaiHomographs';
import { VIETNAMESE_HOMOGRAPHS } from './vietnameseHomographs';

const HOMOGRAPHS: Partial<Record<LanguageCode, Homograph[]>> = {
  en: ENGLISH_HOMOGRAPHS,
  es: SPANISH_HOMOGRAPHS,
  fr: FRENCH_HOMOGRAPHS,
  de: GERMAN_HOMOGRAPHS,
  kr: KOREAN_HOMOGRAPHS,
  ja: JAPANESE_HOMOGRAPHS,
  th: THAI_HOMOGRAPHS,
  ru: RUSSIAN_HOMOGRAPHS,
  yue: CANTONESE_HOMOGRAPHS,
  vi: VIETNAMESE_HOMOGRAPHS,
};

/**
 * What a word is in its sentence, as far as a rule tells; undefined where none does. There are several answers when it
 * is not known which “left” of “She left it on the left” was pressed.
 */
export function homographsOf(
  language: LanguageCode,
  token: string,
  sentence: string,
  place?: number,
): (Homograph | undefined)[] {
  const rules = HOMOGRAPHS[language]?.filter(({ token: form }) =>
    typeof form === 'string' ? form === token.toLowerCase() : form.test(token),
  );
  if (!rules?.length) return [];
  const places = place === undefined ? placesOf(token, sentence, language) : [place];
  const found = places.map((at) =>
    rules.find(
      ({ after, before }) =>
        (after?.test(sentence.slice(0, at)) ?? true) &&
        (before?.test(sentence.slice(at + token.length)) ?? true),
    ),
  );
  return [...new Set(found)];
}
