import type { LanguageCode } from '../language';
import type { Collocation, Derivative, RelatedGrammar, WordContext } from './word';

/** A word as the practice games see it. */
export interface PracticeWord {
  id: string;
  word: string;
  kanaReading?: string;
  romajiReading?: string;
  romanization?: string;
  reading?: string;
  /** Its part of speech. */
  hinshi?: string;
  /** Never empty. */
  translation: string;
  translationLong?: string;
  memoryTip?: string;
}

export interface GameWordList {
  words: PracticeWord[];
  /** The book that the words came from. */
  courseInfo?: { id: string };
}

/** A word of the day for the writing game. Servers may name it as the plan does, and tell its meaning by word class. */
export interface PlannedPracticeWord extends Omit<PracticeWord, 'id'> {
  id?: string;
  wordId?: string;
  classes?: { translation?: string; translationLong?: string }[];
}

/** What every game tells about the round that was played. */
export interface GameResult {
  userId: string;
  source?: string;
  languageCode?: LanguageCode;
  /** The same when a submission is tried again, so that it counts once. */
  actionId?: string;
}

/** What the games with a board of pairs tell besides. */
export interface BoardResult extends GameResult {
  courseId: string;
  /** No game is timed, but servers ask for it. */
  elapsedTime: 0;
}

export interface WordResult {
  wordId: string;
  isCorrect: boolean;
}

/** A word of the unified word lists and of the wrong-answer queue. */
export interface BookListRecord {
  id: string;
  courseId?: string;
  word: string;
  furigana?: string;
  pronunciation?: string;
  romaji?: string;
  translation: string;
  /** Its part of speech. */
  hinshi?: string;
  totalErrors?: number;
  mastered?: boolean;
}

export interface BookListPage {
  records: BookListRecord[];
  total: number;
  totalPages: number;
}

export interface UnifiedBookStats {
  forgottenWords: number;
  rememberedWords: number;
  cumulativeRememberedWords: number;
  handwrittenWords: number;
}

export interface RateWordRequest {
  userId: string;
  bookId: string;
  wordId: string;
  /** 0 again, 1 hard, 2 good. */
  rating: 0 | 1 | 2;
  /** Names the rating, so that posting it again changes nothing. */
  actionId?: string;
  /** The word was written by hand, and from memory without any help. */
  handwriting?: boolean;
  fromMemory?: boolean;
  bookType?: 'reading' | 'system';
  /** The study day of an answer from before there was an account. It tells what is known, and counts as no study. */
  answeredOn?: string;
  /** With it: how the word was remembered by then. */
  learnedOn?: string;
  dueOn?: string;
  /** Days from the last answer to the next review. */
  interval?: number;
  /** Before there was an account, the learner has said that the word is known. */
  mastered?: boolean;
  /** The learner was asked because the word had no answer today: one from another device that came first stays. */
  firstToday?: boolean;
}

export interface RatedWord {
  /** What counts now; older servers do not tell. */
  rating?: 0 | 1 | 2;
}

/** Notes on a word that were written by a language model. */
export interface WordAIContent {
  collocations?: Collocation[];
  derivatives?: Derivative[];
  relatedGrammar?: RelatedGrammar[];
  context?: WordContext;
}

export interface WordAudio {
  audioUrl?: string;
  word: string;
}

export interface TransformEntry {
  id: string;
  word: string;
  /** The dictionary form. */
  jisyo?: string;
  romanization?: string;
  meaning?: string;
  /** One member for each conjugated form of the chosen group. */
  [form: string]: unknown;
}

/** One page of word forms that is asked for. */
export interface TransformListRequest {
  language: string;
  /** The class of words; 0 for all. */
  category: number;
  /** What is searched for; empty for all. */
  word: string;
  /** From 1. */
  pageNum: number;
  pageSize: number;
}

export interface TransformPage {
  list?: TransformEntry[];
  total?: number;
}
