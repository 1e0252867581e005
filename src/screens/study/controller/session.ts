import type { InkTrace } from '../../../core/records/ink';
import type { Chapter, StudyTier } from '../../../core/records/study';
import type { ClassroomWord } from '../../../core/records/word';
import type { PracticeRound } from '../../../learning/practice/useWrongPractice';
import type { CustomBookReview } from '../../../learning/reviews/customBookReview';
import type { InkStore } from '../../../writing/copybook/CopybookView';
import type { StudyFlowState } from '../studyFlow';

/** What fills the page between the header and the tab bar. */
export type StudyContent =
  | { kind: 'preparing' }
  /** The practice source or the queue of wrong answers could not be read. */
  | { kind: 'failed'; message: string; retry(): void }
  | { kind: 'noBook' }
  /** Nothing is left for today. */
  | { kind: 'cleared' }
  | { kind: 'learn'; word: ClassroomWord }
  | { kind: 'test'; word: ClassroomWord }
  | { kind: 'result' }
  | { kind: 'loading' };

export interface StudyPrepWord {
  id: string;
  word: string;
  isReview: boolean;
}

/** What `StudyTodayPrep` shows while the day's words are fetched. */
export interface StudyPreparation {
  words: StudyPrepWord[];
  ready: boolean;
  expectedCount: number;
  bookName?: string;
  /** There, though perhaps empty, when fetching failed. */
  failure?: string;
  todayWord: string;
  todayReading?: string;
  onRetry(): void;
  onFinished(): void;
}

/** A sheet that another screen may ask for when it opens the study page. */
export type RequestedSheet = 'plan' | 'books' | 'wrongPracticeSettings' | 'wrongBookGuide';

/** Everything that the study page draws and calls. The operations stay the same for as long as it is mounted. */
export interface StudySession {
  content: StudyContent;
  preparation: StudyPreparation;
  isGuest: boolean;

  /** The run with the records of its words; without a word while none is loaded. */
  state: StudyFlowState;
  /** Tells the run from the same words begun anew. */
  startTime: number | undefined;
  words: ClassroomWord[];
  wordById: ReadonlyMap<string, ClassroomWord>;
  /** The word being learned or tested. */
  word: ClassroomWord | undefined;
  chapterOf(wordId: string): Chapter | undefined;
  /** Whether the answer of the word under test is on screen. */
  revealed: boolean;
  inkStore: InkStore;
  durationSec: number;

  /** The name on the book capsules: the active book, the learner's own one, or the wrong answers. */
  bookLabel: string | undefined;
  activeBookName: string | undefined;
  activeBookId: string | undefined;
  showPronunciation: boolean;
  dailyNewWordTarget: number | undefined;
  /** A rating is being saved. */
  submitting: boolean;
  loadingNextBatch: boolean;

  // The learn stage
  advanceLearnWord(): void;
  skipLearnWord(): void;
  /** Not there on the first word. */
  previousLearnWord: (() => void) | undefined;
  keepCharInk(index: number, ink: InkTrace): void;
  onWordHandwritten(): void;
  favorite: { isFavorite: boolean; disabled: boolean; toggle(): void };
  /** A guest's new words of the day, where the edition has no built-in book. */
  allowance: { locked: boolean; showsBanner: boolean; left: number; limit: number };

  // The test stage
  /** `attempt` is how the writing itself went. */
  submitTestRating(tier: StudyTier, attempt?: StudyTier): void;
  onRevealChange(answered: boolean): void;

  // The result page
  retryMissedWords(): void;
  loadNextBatch(): void;

  // The sheets
  /** Today's list cannot move the run right now. */
  selectionDisabled: boolean;
  /** Moves the run to a word; false when it cannot go there. */
  selectTodayWord(id: string, phase: 'learn' | 'test'): boolean;
  /** Not there while the run is no ordinary day. */
  restartToday: (() => void) | undefined;
  returnToDailyPlan(): void;
  practiceSource: PracticeRound | undefined;
  isWrongPractice: boolean;
  /** The own book whose words are reviewed in place of the day's. */
  customReview: CustomBookReview | null;
  applyPracticeSource(source: PracticeRound): void;

  /** The dictionary; a guest is asked to sign in. */
  openStudySearch(): void;
  presentGuestLogin(): void;
}
