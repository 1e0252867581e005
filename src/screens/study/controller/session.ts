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
  /** Nothing is left to study today. */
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
  bookName?: string;
  /** There, though perhaps empty, when fetching failed. */
  failure?: string;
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

  /** The state of the run and the records of its words. There is no current word until the records are loaded. */
  state: StudyFlowState;
  /** Changes when the same words are begun again. */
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
  /** Undefined on the first word. */
  previousLearnWord: (() => void) | undefined;
  keepCharInk(index: number, ink: InkTrace): void;
  onWordHandwritten(): void;
  favorite: { isFavorite: boolean; disabled: boolean; toggle(): void };
  /** A guest's new words of the day, where the edition has no built-in book. */
  allowance: { locked: boolean; showsBanner: boolean; left: number; limit: number };

  // The test stage
  /** `suggested` is the tier that the writing suggests. */
  submitTestRating(tier: StudyTier, suggested?: StudyTier): void;
  onRevealChange(answered: boolean): void;

  // The result page
  retryMissedWords(): void;
  loadNextBatch(): void;

  // The sheets
  /** The run cannot jump to a word at the moment. */
  selectionDisabled: boolean;
  /** Moves the run to a word; false when it cannot go there. */
  selectTodayWord(id: string, phase: 'learn' | 'test'): boolean;
  /** Undefined unless the run is that of an ordinary day. */
  restartToday: (() => void) | undefined;
  returnToDailyPlan(): void;
  practiceSource: PracticeRound | undefined;
  isWrongPractice: boolean;
  /** The own book whose words are reviewed in place of the day's. */
  customReview: CustomBookReview | null;
  applyPracticeSource(source: PracticeRound): void;
}
