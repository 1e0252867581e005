import { presentGuestAuthSheet } from '../../../auth/guestLogin';
import { unwrap } from '../../../core/api/apiClient';
import { classroomApi } from '../../../core/endpoints/classroomApi';
import { customBooksApi } from '../../../core/endpoints/customBooksApi';
import { wrongAnswerApi } from '../../../core/endpoints/wrongAnswerApi';
import type { RateWordRequest } from '../../../core/records/practice';
import type { StudyTier } from '../../../core/records/study';
import { consumeGuestHandwriting, guestHandwritingRemaining } from '../../../guest/handwritingAllowance';
import { rateStarterGuestWord } from '../../../guest/starterProgress';
import { chromeT } from '../../../i18n/uiLocale';
import { invalidateReviewState } from '../../../learning/reviews/reviewState';
import { toast } from '../../../ui/toasts';
import { currentStudyWordId, isActionConflictError, ratingToTier, tierToRating } from '../studyFlow';
import { type PendingRatingAction, type Rating, ratingActionFor, ratingHeldByServer } from './ratingAction';
import { moveRun, retryMissed } from './studyRun';
import type { StudyRunner } from './studyRunner';

/** Goes on from a word of the learn stage. For a guest, a new word is counted towards the day's limit. */
export function advanceLearnWord(runner: StudyRunner): void {
  const { run, now } = runner;
  const id = run?.state.phase === 'learn' ? currentStudyWordId(run.state) : undefined;
  if (!run || !id) return;
  if (now.isGuest) {
    const isNew = run.words.find((word) => word.id === id)?.learningType === 'new';
    if (isNew && !consumeGuestHandwriting(id)) {
      toast.error(chromeT('study.guestTrialToast'));
      presentGuestAuthSheet();
      return;
    }
    runner.set({ allowanceLeft: guestHandwritingRemaining() });
  }
  runner.move({ type: 'NEXT_LEARN' });
}

const SKIP_PAUSE = 500;

/** Skips a word without writing it. A double press skips only one. */
export function skipLearnWord(runner: StudyRunner): void {
  const now = Date.now();
  if (now - runner.lastSkip < SKIP_PAUSE) return;
  runner.lastSkip = now;
  runner.move({ type: 'NEXT_LEARN' });
}

/** Whether a word was written by hand in this run, and whether from memory. */
type Writing = Pick<RateWordRequest, 'handwriting' | 'fromMemory'>;

/** Saves the rating on the server that the word belongs to, and returns the one that counts. */
async function postRating(
  { now, state, run }: StudyRunner,
  action: PendingRatingAction,
  writing: Writing,
): Promise<Rating> {
  const { id: actionId, wordId, rating } = action;
  const { userId, source, bookType, client } = now;
  const common = { rating, actionId, ...writing };
  let held = rating;
  if (state.customReview) {
    unwrap(await customBooksApi.updateWord(state.customReview.book.id, wordId, common));
  } else if (source.kind === 'wrong') {
    unwrap(await wrongAnswerApi.updateAttempt({ userId, wordId, isCorrect: rating >= 2, ...common }));
  } else {
    const book = { bookId: source.bookId, bookType: bookType === 'reading' ? 'reading' : 'system' } as const;
    const firstToday = !run?.isRepeat && run?.state.stage !== 'retry';
    const rated = unwrap(await classroomApi.rateWord({ userId, wordId, firstToday, ...book, ...common }));
    if (rated?.rating !== undefined) held = rated.rating;
  }
  invalidateReviewState(client);
  return held;
}

/** Returns the rating that counts. If the server already knows the action, that is its first one. */
async function saveRating(
  runner: StudyRunner,
  action: PendingRatingAction,
  writing: Writing,
): Promise<StudyTier> {
  try {
    return ratingToTier(await postRating(runner, action, writing));
  } catch (error) {
    if (!isActionConflictError(error)) throw error;
    invalidateReviewState(runner.now.client);
    return ratingToTier(ratingHeldByServer(action));
  }
}

/**
 * Rates the word under test and goes on once the rating is saved. The writing has suggested a tier: “good” without help,
 * “hard” with a hint, “again” if there was none.
 */
export async function submitTestRating(
  runner: StudyRunner,
  tier: StudyTier,
  suggested: StudyTier = 'again',
): Promise<void> {
  const { run, now } = runner;
  const id = run?.state.phase === 'test' ? currentStudyWordId(run.state) : undefined;
  if (!run || !id || runner.state.submitting) return;
  // For a word that was already rated, this only goes on.
  if (run.state.testedIds.includes(id)) return runner.move({ type: 'TEST_NEXT', id, tier });
  if (now.isGuest) {
    rateStarterGuestWord(id, tierToRating(tier));
    return runner.move({ type: 'TEST_NEXT', id, tier });
  }

  const isCurrent = runner.watchTurn();
  const pending = ratingActionFor(run.pending, id, tierToRating(tier));
  const writing = {
    handwriting: suggested !== 'again' || run.writtenIds.includes(id),
    fromMemory: suggested === 'good',
  };
  // Stored before it is sent: if the app closes meanwhile, the next rating uses the same id.
  runner.setRun({ ...run, pending }, { submitting: true });
  try {
    const saved = await saveRating(runner, pending, writing);
    if (!isCurrent()) return;
    runner.endSubmission();
    const current = runner.run;
    if (!current) return;
    const next = moveRun(current, { type: 'TEST_NEXT', id, tier: saved });
    runner.setRun(current.pending?.id === pending.id ? { ...next, pending: null } : next);
  } catch (error) {
    if (!isCurrent()) return;
    runner.endSubmission();
    toast.error((error as Error).message || chromeT('study.saveProgressFailed'));
  }
}

export function retryMissedWords(runner: StudyRunner): void {
  const { run } = runner;
  const next = run && retryMissed(run);
  if (next && next !== run) runner.setRun(next);
}
