import type { LanguageCode } from '../../src/core/language';
import { DAKUON, GOJUON, lettersOf, YOON } from '../../src/courses/starter/letters/kana';
import { pronounceKorean } from '../../src/lang/korean/koreanPronunciation';
import { spokenBy } from './synthesiser';

/** Languages that the synthesiser speaks as they are written. It would mispronounce the others, so they stay silent. */
const VOICES: Partial<Record<LanguageCode, string>> = {
  en: 'en-us',
  fr: 'fr-fr',
  de: 'de',
  es: 'es',
  ru: 'ru',
  vi: 'vi',
};

/** A single kana needs no pitch accent, which the synthesiser lacks. */
const KANA = new Set([...GOJUON, ...DAKUON, ...YOON].flatMap(lettersOf).map(({ main }) => main));
/** Kana that the synthesiser misreads, as phonemes. */
const MISREAD: Record<string, string> = { りゃ: "[[*;'a]]", りゅ: "[[*;'u]]", りょ: "[[*;'o]]" };

export const canSpeak = (language: LanguageCode, text: string): boolean =>
  Object.hasOwn(VOICES, language) || (language === 'ja' && KANA.has(text));

/**
 * The synthesiser reads Korean correctly when it is spelt as it sounds. Only tapes need that: pages use the device's
 * own voice.
 */
export const canRecord = (language: LanguageCode, text: string): boolean =>
  language === 'kr' || canSpeak(language, text);

/** The text as a WAV file, or nothing where no voice does it justice. */
export function speechClip(language: LanguageCode, text: string): Promise<Uint8Array> | undefined {
  if (!canRecord(language, text)) return undefined;
  if (language === 'kr') return spokenBy('ko', pronounceKorean(text));
  return spokenBy(VOICES[language] ?? language, MISREAD[text] ?? text);
}
