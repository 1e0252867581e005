import type { LanguageCode } from '../language';
import type { PlanWord } from './word';

/** The server's time, which fixes the learner's study day. */
export interface StudyClock {
  serverTime: string;
  utcOffsetMinutes: number;
  timeZone?: string;
}

export interface Chapter {
  /** "lesson" for a numbered lesson of a textbook. */
  kind?: string;
  code?: string;
  order?: number;
  title?: string;
}

/** One word of a plan day. */
export interface DailyPlanWord {
  wordId: string;
  word: string;
  reading?: string;
  kanaReading?: string;
  wordType?: string;
  status: 'new' | 'learning' | 'remembered' | 'forgotten';
  nextReviewAt?: string;
  chapter?: Chapter;
  classes?: { className?: string; translation?: string; example?: string; exampleCn?: string }[];
  fullWord?: PlanWord;
}

export interface LearningPlan {
  summary: {
    remainingWords: number;
    estimatedCompletionDate: string;
    todayNewRemaining: number;
    todayNew: number;
    todayReview: number;
    todayCompleted: number;
    dailyNewWords: number;
  };
  days: { date: string; newWordCount: number; reviewCount: number }[];
  rows: { date: string; stages: { passed: boolean }[] }[];
  studyClock?: StudyClock;
}

export interface WordsSettings {
  dailyNewWords?: number;
  wordOrder?: string;
  autoPlayAudio?: boolean;
  showPronunciation?: boolean;
  showExplanation?: boolean;
  playbackSpeed?: number;
  intervalForgot?: number;
  intervalHard?: number;
  intervalGood?: number;
  intervalEasy?: number;
}

/** The range of words that practice draws from. */
export interface WordPracticeSource {
  languageCode: LanguageCode;
  source: 'active_book' | 'wrong_answers';
  mastery: 'pending' | 'mastered' | 'all';
  lastRating: 'all' | 'forgot' | 'hard';
  dueOnly: boolean;
  roundSize: number;
  minErrors?: number;
  wordId?: string;
  search?: string;
  /** The study screen works with this record and does not read the saved one. */
  temporary?: boolean;
  updatedAt?: string;
}

/** The result of a word in a study test; posted as 0, 1 or 2. */
export type StudyTier = 'again' | 'hard' | 'good';
