import type { LanguageCode, UiLocale } from '../../core/language';
import type { StarterLessonFile } from '../../data/starterFile';
import type { StarterLessonGuide } from './lessonGuide';
import type { CourseTrackId } from './tracks';

/** What lists, reviews and the search need of a lesson that is not loaded. */
export interface CourseLessonRef {
  id: string;
  /** 0 teaches the letters, 1 and 2 conversations. */
  stage: number;
  /** The number in its stage, from 1. */
  index: number;
  /** A lesson without one is a unit of its own. */
  unit?: number;
  unitTitle: string;
  unitSubtitle: string;
  /** One character that stands for the unit. */
  unitMark: string;
  title: string;
  subtitle: string;
  pattern?: string;
  isReview?: boolean;
  /** What it teaches, as authored: reviews are kept under these texts. */
  fronts: readonly string[];
  /** The goals for which it has a scene. */
  tracks: readonly string[];
}

export interface CourseStudyItem {
  front: string;
  /** The front as its author wrote it, in whatever form it is shown: the review key is made of it. */
  keyFront: string;
  reading?: string;
  meaning: string;
  detail?: string;
  speakText: string;
  quizCue: string;
  memoryTip?: string;
  origin?: string;
  partOfSpeech?: string;
  register?: StarterLessonFile['studyItems'][number]['register'];
  example?: CourseExample;
  /** One for each of those that share the card. */
  shapes?: { meaning: string; detail: string }[];
}

export interface CourseGlossaryEntry {
  /** The word as it stands in the lesson's sentences. */
  target: string;
  reading?: string;
  meaning: string;
  detail?: string;
}

export interface CourseExample {
  text: string;
  reading?: string;
  meaning: string;
}

export interface SkinVocabLine {
  target: string;
  reading?: string;
  meaning: string;
}

export interface SkinDialogueLine extends SkinVocabLine {
  speaker: string;
  speechLevel?: 'haeyo' | 'hapsyo';
}

/** The scene of a lesson for one goal. */
export interface LessonSkin {
  scene: string;
  vocabExtra: SkinVocabLine[];
  dialogue: SkinDialogueLine[];
}

/** What a scene asks: to know a sentence by ear, or to repeat one. */
export type CourseExercise = {
  id: string;
  /** The goals that it belongs to. */
  skins: string[];
} & (
  | { skill: 'listen'; type: 'listen_choose'; prompt: string; options: string[]; answerIndex: number }
  | { skill: 'speak'; type: 'speak_repeat'; target: string; passScore: number }
);

export interface LessonGrammarPoint {
  /** Always the id of the lesson. */
  pointId: string;
  pattern: string;
}

/** A whole lesson in the interface language. */
export interface CourseLesson extends CourseLessonRef {
  contentLocale: UiLocale;
  explanation?: string;
  grammarPoint?: LessonGrammarPoint;
  grammarExamples: CourseExample[];
  studyItems: CourseStudyItem[];
  wordGlossary: CourseGlossaryEntry[];
  skins: Partial<Record<string, LessonSkin>>;
  /** What a conversation teaches: words from before, and new ones. */
  sharedVocab?: { reuse: string[]; newCommon: string[] };
  exercisePool?: CourseExercise[];
  questions?: { prompt: string; options: string[]; answer: number }[];
  coach?: StarterLessonGuide;
}

export interface CoursePresentation {
  languageName: string;
  /** What its speakers call it. */
  nativeName: string;
  scriptName: string;
  /** The character that stands for the only goal. */
  starterMark: string;
  heroTitle: string;
  heroSubtitle: string;
  stageNames: { 0: string; 1: string; 2: string };
  routeTitle: string;
  routeSubtitle: string;
  certificateTitle: string;
  /** Whether the letter tools stand beside the route; Korean, Japanese and English have them anyway. */
  showLegacyTools: boolean;
}

/** The outline of a course in the interface language. Everybody gets the same object: do not change it. */
export interface StarterCourse {
  lang: LanguageCode;
  ttsLang: string;
  tracks: readonly CourseTrackId[];
  lessons: readonly CourseLessonRef[];
  presentation: CoursePresentation;
}
