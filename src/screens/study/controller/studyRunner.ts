import type { QueryClient } from '@tanstack/react-query';
import { createStore } from 'zustand/vanilla';
import { shallow } from 'zustand/vanilla/shallow';
import type { LanguageCode } from '../../../core/language';
import type { InkTrace } from '../../../core/records/ink';
import type { ClassroomWord } from '../../../core/records/word';
import { createTurns } from '../../../core/turns';
import { GUEST_HANDWRITING_WORD_LIMIT } from '../../../guest/wordsADay';
import { useDailyProgress } from '../../../learning/plan/dailyProgress';
import type { PracticeRound } from '../../../learning/practice/useWrongPractice';
import type { CustomBookReview } from '../../../learning/reviews/customBookReview';
import { studyMasteryRevision } from '../../../learning/settings/studyPreferences';
import type { StudyFlowAction } from '../studyFlow';
import { FollowedAnswer } from './followedAnswer';
import { readRun, removeRun, writeRun } from './runStorage';
import { moveRun, progressOf, type ShownAnswer, type StudyRun, startRun } from './studyRun';

/** Where the words of a run come from. */
export interface StudySource {
  kind: 'guest' | 'custom' | 'wrong' | 'plan';
  /** Empty while the learner has no book. */
  bookId: string;
  /** Names the session: learner, book, kind of source and study day. */
  key: string;
  words: ClassroomWord[];
  /** The words are known and are not being read again. */
  isSettled: boolean;
}

/** What the page knows besides the run; renewed whenever it is drawn. */
export interface StudyNow {
  /** Empty for a guest. */
  userId: string;
  isGuest: boolean;
  language: LanguageCode;
  studyDay: string;
  /** The same once it is certain: a device whose clock is ahead would take today for long past. */
  certainDay: string | undefined;
  hasFocus: boolean;
  /** The active book, whether or not the words come from it. */
  bookId: string | undefined;
  bookType: string | undefined;
  practice: PracticeRound | undefined;
  source: StudySource;
  /** The themes of the built-in book that the session needs; without data they are on their way. */
  themes: { data: boolean | undefined };
  /** The day's words are being asked for and nothing is known of them yet. */
  isWaiting: boolean;
  /** Tells one answer about the words from the next. */
  answerVersion: string;
  isPlanEmpty: boolean;
  dailyNewWords: number | undefined;
  client: QueryClient;
  refetchPlan(): Promise<unknown>;
  /** Asks again for the words of the source, whichever it is. */
  refetchSource(): Promise<unknown>;
  presentGuestLogin(): void;
  openSearch(): void;
  openBooks(): void;
}

export interface RunnerState {
  run: StudyRun | null;
  customReview: CustomBookReview | null;
  /** The practice source that the run began with; the server's may have changed since. */
  pinned: { identity: string; source: PracticeRound } | null;
  /** The next start takes its words from the source, even though a run is stored. */
  startsAnew: boolean;
  /** Raised to have a guest's words chosen again. */
  guestTurn: number;
  submitting: boolean;
  loadingNextBatch: boolean;
  /** The preparation screen is up until it has counted the words. */
  preparing: boolean;
  /** New words that a guest may still write today. */
  allowanceLeft: number;
  shownAnswer: ShownAnswer | null;
}

const IDLE: RunnerState = {
  run: null,
  customReview: null,
  pinned: null,
  startsAnew: false,
  guestTurn: 0,
  submitting: false,
  loadingNextBatch: false,
  preparing: false,
  allowanceLeft: GUEST_HANDWRITING_WORD_LIMIT,
  shownAnswer: null,
};

/** Whose practice source it is. */
export const practiceIdentity = (userId: string, language: LanguageCode): string => `${userId}:${language}`;

export const showProgress = (run: StudyRun | null): void =>
  useDailyProgress.getState().setProgress(run ? progressOf(run.state) : 0);

/** Holds the run while the study page is there. Every change of it is stored at once. */
export class StudyRunner {
  readonly store = createStore<RunnerState>(() => IDLE);
  now!: StudyNow;
  /** Written characters by word. Only the result page reads them, so writing one draws nothing anew. */
  ink = new Map<string, Map<number, InkTrace>>();
  /** Wrong answers that the learner has had in this session. */
  practisedIds: string[] = [];
  readonly followed = new FollowedAnswer();
  lastSkip = 0;
  /** The practice that another screen has asked for last. */
  lastRequest = '';
  private turns = createTurns();
  /** Another tab has gone on while a rating was on its way from here. */
  private isBehind = false;

  get state(): RunnerState {
    return this.store.getState();
  }

  /** The run on screen. One of another session counts as none: its book is closed, or its day is over. */
  get run(): StudyRun | null {
    const { run } = this.state;
    return run?.key === this.now.source.key ? run : null;
  }

  /** A rating is on its way, or waits to be sent again: the run must not change under it. */
  get isBusy(): boolean {
    return this.state.submitting || Boolean(this.run?.pending);
  }

  /** From now on the session practises this, whatever the server has noted. */
  pin(source: PracticeRound): void {
    const { userId, language } = this.now;
    this.now = { ...this.now, practice: source };
    this.set({ pinned: { identity: practiceIdentity(userId, language), source } });
  }

  /** What is as it was draws nothing anew. */
  set(changes: Partial<RunnerState>): void {
    const next = { ...this.state, ...changes };
    if (!shallow(next, this.state)) this.store.setState(next);
  }

  /** Changes the run together with whatever changes along, and stores it. */
  setRun(run: StudyRun, changes?: Partial<RunnerState>): void {
    this.set({ ...changes, run });
    if (run.words.length > 0) {
      const { customReview } = this.state;
      const { source, practice } = this.now;
      writeRun(run, { customReview, wrongPracticeSource: source.kind === 'wrong' ? practice : undefined });
      showProgress(run);
    } else removeRun(run.key);
  }

  /** Goes on with a run that is stored already. */
  resume(run: StudyRun): void {
    this.set({ run });
    showProgress(run);
  }

  /** Another tab has gone on with the session. A rating that is on its way from here gets its answer first. */
  followOtherTab(): void {
    this.isBehind = this.state.submitting;
    const stored = this.run && !this.isBehind ? readRun(this.run.key) : null;
    if (stored) this.resume(stored);
  }

  /** The rating that was on its way has its answer, or will never get one. */
  endSubmission(): void {
    this.set({ submitting: false });
    if (this.isBehind) this.followOtherTab();
  }

  move(action: StudyFlowAction): void {
    const { run } = this;
    const next = run && moveRun(run, action);
    if (next && next !== run) this.setRun(next);
  }

  /** Begins with these words. The learner's own batches are not compared with the plan. */
  start(words: ClassroomWord[], wish?: Parameters<typeof startRun>[3]): void {
    const { source, userId } = this.now;
    this.ink = new Map();
    this.setRun(startRun(source.key, words, studyMasteryRevision(userId), wish), { startsAnew: false });
  }

  /** Leaves a run of which nothing remains. A review of an own book leads back to the day, all else to what is left. */
  giveUp(run: StudyRun, changes?: Partial<RunnerState>): void {
    removeRun(run.key);
    this.set({ ...changes, run: null, customReview: null });
  }

  /** Has the session begin again with what its source says now. */
  restart(changes?: Partial<RunnerState>): void {
    this.beginTurn();
    this.set({ ...changes, startsAnew: true });
  }

  /** Whatever is still on its way belongs to something that the learner has left. */
  beginTurn(): void {
    this.turns.begin();
    this.set({ submitting: false, loadingNextBatch: false });
  }

  /** To be asked after every wait: whether its outcome is still wanted. */
  watchTurn(): () => boolean {
    return this.turns.watch();
  }
}
