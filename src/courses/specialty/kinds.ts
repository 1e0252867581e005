import type { LanguageCode } from '../../core/language';

interface About {
  language: LanguageCode;
  /** Whether it teaches how the language sounds, not how it is used. */
  isSound?: true;
  /** Where older installs kept the list of completed lessons. */
  isOldKorean?: true;
}

const kinds = {
  soundChange: { language: 'kr', isSound: true, isOldKorean: true },
  honorific: { language: 'kr', isOldKorean: true },
  pitchAccent: { language: 'ja', isSound: true },
  keigo: { language: 'ja' },
  conjugation: { language: 'ja' },
  pronunciation: { language: 'en', isSound: true },
  collocation: { language: 'en' },
  tone: { language: 'th', isSound: true },
  polite: { language: 'th' },
  cantonesePronunciation: { language: 'yue', isSound: true },
  cantoneseUsage: { language: 'yue' },
} satisfies Record<string, About>;

/** A short course on one skill. */
export type SpecialtyKind = keyof typeof kinds;

const aboutOf = (kind: string): About | undefined =>
  Object.hasOwn(kinds, kind) ? kinds[kind as SpecialtyKind] : undefined;

export const isSpecialtyKind = (kind: string): kind is SpecialtyKind => aboutOf(kind) !== undefined;

export const specialtyLanguage = (kind: string): LanguageCode | undefined => aboutOf(kind)?.language;

export const isSoundSystemKind = (kind: string): boolean => aboutOf(kind)?.isSound === true;

export const oldProgressKey = (kind: SpecialtyKind): string =>
  `academy${aboutOf(kind)?.isOldKorean ? '.korean' : ''}.specialty.${kind}.completed.v1`;
