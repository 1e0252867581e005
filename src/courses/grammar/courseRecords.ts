import type { GrammarPointDetails } from './pointDetails';

// The starter grammar course, as every screen reads it: in the interface language.

export interface GrammarCourseUnit {
  id: string;
  /** Its number. */
  badge: string;
  /** In the learning language. */
  name: string;
  nameCn: string;
  desc: string;
  category: string;
  level?: 'beginner' | 'intermediate' | 'advanced';
  levelLabel?: string;
}

/** The details come with `loadGrammarPoints`. */
export interface GrammarCoursePoint extends Partial<GrammarPointDetails> {
  id: string;
  unitId: string;
  /** In the learning language. */
  name: string;
  nameCn: string;
  category: string;
  summary: string;
  pattern: string;
  /** The chapter of the library that teaches the same. */
  sourceChapterId?: string;
  sourceChapterTitle?: string;
}

export interface GrammarCourseTip {
  iconKey: string;
  title: string;
  content: string;
}

export interface GrammarCourseMistake {
  tag: string;
  wrong: string;
  correct: string;
  explanation: string;
}

export interface StarterGrammarCourse {
  lang: string;
  ttsLang: string;
  units: readonly GrammarCourseUnit[];
  points: readonly GrammarCoursePoint[];
  /** The stand-by courses alone have some. */
  tips: readonly GrammarCourseTip[];
  mistakes: readonly GrammarCourseMistake[];
}
