import type { UiLocale } from '../../core/language';
import type { LessonGloss } from '../../core/records/word';

export type ScenarioContentType = 'dialogue' | 'practicalText' | 'shortReading';

/** What lists say of a lesson before its file is there. */
export interface PracticalLessonOutline {
  id: string;
  /** Counted from 1 within its stage. */
  order: number;
  title: string;
  objective: string;
  scenario: string;
  difficulty: string;
  /** Missing in Spanish lessons that only the academy has. */
  contentType?: ScenarioContentType;
  lines: number;
  words: number;
  /** Of the first edition of the course. */
  older?: boolean;
  /** Academy lessons tell how long they take. */
  minutes?: number;
}

export interface PracticalStage {
  id: string;
  order: number;
  title: string;
  goal: string;
  symbol: string;
  difficulty: string;
  lessons: PracticalLessonOutline[];
}

export interface PracticalTheme {
  /** The language and a name: "kr.life". Progress is stored under it. */
  id: string;
  status: 'published' | 'planned';
  title: string;
  subtitle: string;
  badge: string;
  symbol: string;
  /** Where older installs kept the completed lessons. */
  progressStorageKey: string;
  stages: PracticalStage[];
}

export interface PracticalCourseCatalog {
  languageCode: string;
  /** The interface language in which its texts are written. */
  contentLocale: UiLocale;
  themes: PracticalTheme[];
}

/** A lesson that is there to be learned, and its place. */
export interface BundledLesson extends PracticalLessonOutline {
  themeID: string;
  stageID: string;
}

export interface PracticalCourse extends Pick<PracticalCourseCatalog, 'languageCode' | 'contentLocale'> {
  lessonCount: number;
  lessons: BundledLesson[];
}

export interface PracticalLessonWord {
  id: string;
  term: string;
  reading: string;
  meaning: string;
  /** The form that stands in the lesson's text. */
  passageCue?: string;
  dictionary?: PracticalWordDictionary;
}

export interface PracticalWordDictionary {
  partOfSpeech: string;
  detail: string;
  exampleTarget: string;
  exampleTranslation: string;
}

export interface PracticalLessonExpression {
  id: string;
  target: string;
  translation: string;
}

export interface PracticalLessonTurn {
  id: string;
  speaker: string;
  isLearner: boolean;
  target: string;
  translation: string;
  politeTarget?: string;
  casualTarget?: string;
  speechLevelNote?: string;
}

/** A section of a practical text. */
export interface PracticalLessonItem {
  id: string;
  heading: string;
  target: string;
  translation: string;
}

export interface PracticalLessonBody {
  title?: string;
  /** Sets the scene above the lines. */
  context?: string;
  turns?: PracticalLessonTurn[];
  items?: PracticalLessonItem[];
  /** A short reading is one passage. */
  target?: string;
  translation?: string;
}

export interface PracticalLessonQuestion {
  id: string;
  /** The word that it tests. */
  wordID: string;
  prompt: string;
  options: string[];
  /** The place of the right option: its text changes with the interface language. */
  answer: number;
  explanation: string;
}

export interface PracticalCultureNote {
  title: string;
  text: string;
}

/** The same talk in another situation. */
export interface PracticalScenarioVariant {
  id: string;
  title: string;
  setup: string;
  targetPrompt: string;
  translation: string;
}

export interface PracticalUsageTip {
  id: string;
  title: string;
  explanation: string;
  exampleTarget: string;
  exampleTranslation: string;
}

/** What the learner says about their own life, and what to check in it. */
export interface PracticalProductionChallenge {
  prompt: string;
  checklist: string[];
}

export interface PracticalLessonCoaching {
  listenFor: string;
  personalPrompt: string;
  hint: string;
  takeaway: string;
}

export interface PracticalLesson {
  id: string;
  themeID: string;
  title: string;
  objective: string;
  scenario: string;
  difficulty: string;
  contentType?: ScenarioContentType;
  older?: boolean;
  intro: string;
  vocabulary: PracticalLessonWord[];
  expressions: PracticalLessonExpression[];
  body: PracticalLessonBody;
  questions: PracticalLessonQuestion[];
  cultureNote: PracticalCultureNote;
  scenarioVariants: PracticalScenarioVariant[];
  usageTips: PracticalUsageTip[];
  productionChallenge: PracticalProductionChallenge;
  coaching?: PracticalLessonCoaching;
  /** The interface language in which its explanations are written. */
  contentLocale: UiLocale;
}

/** A gloss of a word row knows the form that stands in the text. */
export type ScenarioGloss = LessonGloss & { form?: string };

export interface LoadedPracticalLesson extends PracticalLesson {
  /** A row for every word of its texts that is not in the vocabulary. */
  lookups: ScenarioGloss[];
}
