import { guestHandwritingRemaining } from '../../../guest/handwritingAllowance';
import { studyMasteredWordIDs, studyMasteryRevision } from '../../../learning/settings/studyPreferences';
import { isRetrying, reconcileDailyStudy, removeStudyWords } from '../studyFlowRebuild';
import { followOtherPlaces } from './otherPlaces';
import { readRun, removeOldRuns } from './runStorage';
import { type StudyRun, withState } from './studyRun';
import {
  practiceIdentity,
  type StudyNow,
  type StudyRunner,
  type StudySource,
  showProgress,
} from './studyRunner';

interface Loading {
  run: StudyRun | null;
  source: StudySource;
  startsAnew: boolean;
  /** What the source has said last is known to be no longer true. */
  isOutdated: boolean;
  stored(): StudyRun | null;
}

type LoadStep = { do: 'stay' | 'wait' | 'clear' | 'start' } | { do: 'resume'; run: StudyRun };

/** How the page comes to the run of its session. */
function nextLoadStep({ run, source, startsAnew, isOutdated, stored }: Loading): LoadStep {
  if (!startsAnew && run?.key === source.key) return { do: 'stay' };
  if (source.kind === 'plan' && !source.bookId) return { do: 'wait' };
  const earlier = startsAnew ? null : stored();
  if (earlier) return { do: 'resume', run: earlier };
  if (!source.isSettled || isOutdated) return { do: 'wait' };
  if (source.words.length > 0) return { do: 'start' };
  return { do: run ? 'clear' : 'wait' };
}

function load(runner: StudyRunner): void {
  const { source, answerVersion, themes } = runner.now;
  const { run, startsAnew, customReview } = runner.state;
  if (!themes.data) return;
  // The review has just been left: the page is about to be drawn with the words of the day.
  if (source.kind === 'custom' && !customReview) return;
  const isOutdated = runner.followed.standingOf(answerVersion) === 'outdated';
  const step = nextLoadStep({ run, source, startsAnew, isOutdated, stored: () => readRun(source.key) });
  if (step.do === 'resume') runner.resume(step.run);
  else if (step.do === 'start') runner.start(source.words);
  else if (step.do === 'clear') runner.set({ run: null });
}

/** Brings the day's run in line with an answer of the plan that it has not seen yet. */
function followPlan(runner: StudyRunner): void {
  const { run } = runner;
  const { source, userId, isPlanEmpty, answerVersion } = runner.now;
  if (!run || runner.isBusy || source.kind !== 'plan' || !source.isSettled) return;
  if (source.words.length === 0 && !isPlanEmpty) return;
  if (isRetrying(run.state)) return;
  if (run.masteryRevision !== studyMasteryRevision(userId)) return;
  if (runner.followed.standingOf(answerVersion) !== 'new') return;
  runner.followed.mark(answerVersion, 'compared');

  if (!run.extraBatch) {
    const next = reconcileDailyStudy(run.state, run.words, source.words);
    if (next.state !== run.state) runner.setRun({ ...withState(run, next.state), words: next.words });
  }
  void followOtherPlaces(runner);
}

/** Takes out the words that were marked as known on another screen. */
function dropMasteredWords(runner: StudyRunner): void {
  const { run } = runner;
  const { userId, source, hasFocus, answerVersion, refetchSource } = runner.now;
  const masteryRevision = studyMasteryRevision(userId);
  if (!run || runner.isBusy || !hasFocus || masteryRevision === run.masteryRevision) return;

  const next = removeStudyWords(run.state, run.words, studyMasteredWordIDs(userId, run.masteryRevision));
  const guestTurn = runner.state.guestTurn + 1;
  if (next.words.length === 0) runner.giveUp(run, { guestTurn });
  else runner.setRun({ ...withState(run, next.state), words: next.words, masteryRevision }, { guestTurn });
  if (source.kind !== 'plan' && source.kind !== 'wrong') return;
  // The answer at hand still holds these words.
  runner.followed.mark(answerVersion, 'outdated');
  void refetchSource();
}

/** A run keeps its practice source, whatever is chosen on another device meanwhile. */
function pinPracticeSource(runner: StudyRunner): void {
  const { isGuest, userId, language, practice } = runner.now;
  const isPinned = runner.state.pinned?.identity === practiceIdentity(userId, language);
  if (!isGuest && practice && !isPinned && runner.run?.words.length) runner.pin(practice);
}

const accountOf = ({ userId, isGuest }: StudyNow) => userId || (isGuest ? 'guest' : '');

/**
 * Takes in what the page knows now; doing it again without news changes nothing. The order of events:
 * 1. What belongs to another learner, book or day is put away.
 * 2. Without a run of this session, the one that was stored goes on, or the words of the source begin one.
 * 3. Each answer of the plan is compared with the run once. What the plan leaves open, the whole day tells later.
 * 4. Words that were marked as known on this device leave the run. The answer at hand still holds them, so that it is
 *    outdated: steps 2 and 3 wait for the next one.
 */
export function follow(runner: StudyRunner, now: StudyNow): void {
  const before = runner.now as StudyNow | undefined;
  runner.now = now;
  const isSameLearner = before && accountOf(before) === accountOf(now);
  // The ring outlives the page, and may still show how far somebody else has come.
  if (!isSameLearner) showProgress(runner.run);
  if (before && !isSameLearner) runner.set({ run: null, customReview: null });
  // Whoever turns to another book has left the review of an own one, and a new day begins with its own words.
  const isNewDay = before && before.studyDay !== now.studyDay;
  if (isNewDay || (before?.bookId && before.bookId !== now.bookId)) runner.set({ customReview: null });
  if (before?.source.key !== now.source.key) {
    runner.beginTurn();
    runner.practisedIds = [];
  }
  if (now.certainDay && before?.certainDay !== now.certainDay) removeOldRuns(now.certainDay);
  if (now.isGuest && (before?.studyDay !== now.studyDay || before?.hasFocus !== now.hasFocus)) {
    runner.set({ allowanceLeft: guestHandwritingRemaining() });
  }
  load(runner);
  pinPracticeSource(runner);
  followPlan(runner);
  dropMasteredWords(runner);
  if (now.isWaiting && !runner.run?.words.length && !runner.state.preparing) runner.set({ preparing: true });
}
