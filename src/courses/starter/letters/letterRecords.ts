import type { LanguageCode } from '../../../core/language';
import type { ContentGrammarPoint, LetterCard, LetterRule, LetterWords } from '../../../data/lettersFile';
import type { Bilingual } from '../../../data/schema';
import type { Turned } from '../../../i18n/turnedContent';
import type { ComposerTables } from './composerTables';
import type { KoreanOverview } from './koreanOverview';

/** Kana and English letters have no more than their sound and their forms. */
export type LetterSource = Pick<LetterCard, 'r' | 'main' | 'sub' | 'speakText'> &
  Partial<Omit<LetterCard, 'r' | 'main' | 'sub' | 'speakText' | 'tags' | 'strokes'>> & {
    tags?: Bilingual[];
    strokes?: Bilingual;
  };

export interface LetterLessonSource {
  /** Progress is kept under it: never change one. */
  id: string;
  title: Bilingual;
  /** How its letters sound. */
  romaji: string;
  letters: LetterSource[];
}

export interface ReferenceTableSource {
  key: string;
  label: Bilingual;
  labelNative?: string;
  rows: (LetterSource | null)[][];
}

/** Everything about the letters of a language, as it is written. */
export interface LetterContentSource {
  lang: LanguageCode;
  brand: Bilingual;
  eyebrow: Bilingual;
  heroTitle: Bilingual;
  heroSub: Bilingual;
  /** What the letters are called. */
  letterStageTitle: Bilingual;
  letterStageSub: Bilingual;
  letterListEyebrow: Bilingual;
  letterListTitle: Bilingual;
  ctaTitle: Bilingual;
  /** What the second form of a letter is. */
  subLabel: Bilingual;
  recognizeLang: string;
  ttsLang: string;
  composer?: ComposerTables;
  lessons: LetterLessonSource[];
  /** The alphabet: what counters count and reviews ask for. */
  allLetters: LetterSource[];
  referenceTables: ReferenceTableSource[];
  /** Tables that share a tab. Without them each has its own. */
  referenceTabs?: { key: string; label: Bilingual; tableKeys: string[] }[];
  rules: LetterRule[];
  vocabPacks: LetterWords[];
  grammar: ContentGrammarPoint[];
  /** The whole way at one glance; only Korean has one. */
  overview?: KoreanOverview;
}

/** The same in the interface language. */
export type StarterContent = Turned<LetterContentSource>;
export type StarterLetter = StarterContent['allLetters'][number];
/** @public */
export type LectureNote = NonNullable<StarterLetter['lecture']>[number];
export type LetterQuiz = NonNullable<StarterLetter['quiz']>;
export type LetterLesson = StarterContent['lessons'][number];
export type ReferenceTable = StarterContent['referenceTables'][number];
export type ReferenceTab = NonNullable<StarterContent['referenceTabs']>[number];
export type PronunciationRule = StarterContent['rules'][number];
/** @public */
export type VocabPack = StarterContent['vocabPacks'][number];
