import { clips } from '../../data/guest-study-audio/clips';

/** The built-in clip of each text; an empty one is still to be spoken. */
export const GUEST_STUDY_AUDIO_MODULES: ReadonlyMap<string, string> = new Map(
  Object.values(clips).flatMap((texts) => Object.entries(texts)),
);

/** The language that the clip of a text speaks, as the catalogue of recordings calls it. */
export const GUEST_STUDY_AUDIO_LANGUAGES: ReadonlyMap<string, string> = new Map(
  Object.entries(clips).flatMap(([language, texts]) => Object.keys(texts).map((text) => [text, language])),
);

/** The clip of a text, however its blanks are written. Case, punctuation and script have to be the same. */
export function resolveGuestStudyAudioModule(text?: string | null): string | undefined {
  return GUEST_STUDY_AUDIO_MODULES.get(text?.trim().replace(/\s+/g, ' ') ?? '');
}

/** All clips that speak the language of this one. */
export const clipsBeside = (clip: string): string[] =>
  Object.values(clips)
    .map((texts): string[] => Object.values(texts))
    .find((files) => files.includes(clip)) ?? [];
