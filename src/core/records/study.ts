import type { LanguageCode, UiLocale } from '../language';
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

/** How far the words of a day are with one of their steps. */
interface PlanStage {
  passed?: number;
  stage?: string;
  reviewDate?: string;
  status?: string;
  total?: number;
  failed?: number;
}

export interface LearningPlan {
  /** A server may leave out what it does not count. */
  summary: {
    remainingWords?: number;
    estimatedCompletionDate?: string;
    todayNewRemaining?: number;
    todayNew?: number;
    todayReview?: number;
    /** Due words for which today has no room. */
    laterReviews?: number;
    todayCompleted?: number;
    dailyNewWords?: number;
    totalLearned?: number;
    totalPending?: number;
    totalWordsInBook?: number;
    currentStreak?: number;
  };
  days: { date: string; newWordCount: number; reviewCount: number }[];
  rows: { date: string; newWordCount?: number; isProjection?: boolean; stages: PlanStage[] }[];
  stageNames?: string[];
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

export interface DailyStudyWords {
  words: DailyPlanWord[];
  fullWords?: PlanWord[];
  /** The record of an earlier day may be incomplete. */
  historyLimited?: boolean;
  /** Words that the learner has taken out of study; only with a whole day. */
  masteredIds?: string[];
  /** Words that are known and come back on a later day. */
  laterIds?: string[];
  date?: string;
  studyClock?: StudyClock;
}

export interface PlanBatchWords {
  /** Only when the server answered for every day that was asked for. */
  dates?: string[];
  words?: DailyPlanWord[];
  fullWords?: PlanWord[];
}

export interface MixedRecord {
  id: string;
  learningType: 'new' | 'review';
  [more: string]: unknown;
}

export interface BrowsePage {
  total: number;
  words?: {
    wordId: string;
    word: string;
    reading?: string;
    kanaReading?: string;
    status?: string;
    classes?: { translation?: string; example?: string; exampleCn?: string }[];
  }[];
  fullWords?: PlanWord[];
}

export interface QuickBrowseItem {
  id: string;
  systemWordId?: string;
  /** The book of a missed word. */
  courseId?: string;
  word: string;
  reading?: string;
  translation?: string;
  contentLocale?: UiLocale;
  status: 'new' | 'learning' | 'mastered';
  audioUrl?: string;
}
