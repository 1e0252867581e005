import { speakKorean } from '../../core/sound/audio';
import { playRecordedText } from '../../core/sound/recordedText';
import { type Explain, silentBecause } from '../../core/sound/soundAlert';
import { normalLocale } from '../../core/sound/speechLocale';

const isOf = (...languages: string[]) => {
  const region = languages.map((language) => `${language}-`);
  return (code: string) => languages.includes(code) || region.some((start) => code.startsWith(start));
};
const isKorean = isOf('kr', 'ko');
const isSpanishStarterLanguage = isOf('es');

/** A course that names no language is Korean. */
export const isKoreanStarterLanguage = (lang?: string | null): boolean =>
  !lang || isKorean(normalLocale(lang));

export interface Speech {
  /** The learner's usual speed when left out. */
  speed?: number;
  /** Pass `silently` for a sound that the learner did not ask for, so that its failure raises no alert. */
  explain?: Explain;
  /** Cancels the sound if it has not started yet. */
  signal?: AbortSignal;
}

/** Speaks a text of a course; answers whether anything was heard. */
export async function speakStarterAsync(
  text: string,
  lang?: string,
  { speed, explain = silentBecause, signal }: Speech = {},
): Promise<boolean> {
  if (!text.trim()) return false;
  if (!lang || isKoreanStarterLanguage(lang)) return speakKorean(text, speed, explain, signal);
  return playRecordedText(
    text,
    isSpanishStarterLanguage(normalLocale(lang)) ? 'es-ES' : lang,
    speed,
    explain,
    signal,
  );
}

export const speakStarter = (text: string, lang?: string): void => void speakStarterAsync(text, lang);

/** The same for the examples and lines of a lesson. */
export const speakSentence = (text: string, lang?: string): void => void speakStarterAsync(text, lang);
