import { clips } from '../../data/guest-study-audio/clips';

/** Blanks may be written in any way; case, punctuation and script have to be the same. 水 is Japanese and Cantonese. */
const keyOf = (text: string, language: string): string => `${language}:${text.trim().replace(/\s+/g, ' ')}`;

const spoken = Object.entries(clips).flatMap(([language, texts]) =>
  Object.entries(texts).map(([text, clip]) => ({ key: keyOf(text, language), language, clip })),
);

/** The built-in clip of each text. */
export const GUEST_STUDY_AUDIO_MODULES: ReadonlyMap<string, string> = new Map(
  spoken.map(({ key, clip }) => [key, clip]),
);

/** The language that each clip speaks, as the catalogue of recordings calls it. @public */
export const GUEST_STUDY_AUDIO_LANGUAGES: ReadonlyMap<string, string> = new Map(
  spoken.map(({ key, language }) => [key, language]),
);

export const resolveGuestStudyAudioModule = (text: string, language: string): string | undefined =>
  GUEST_STUDY_AUDIO_MODULES.get(keyOf(text, language));

export const clipsOf = (wanted: string): string[] =>
  spoken.flatMap(({ language, clip }) => (language === wanted ? clip : []));
