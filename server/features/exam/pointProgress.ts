import type { LanguageCode } from '../../../src/core/language';
import type { KnowledgePointProgress } from '../../../src/core/records/exam';
import { addDays } from '../../../src/core/time/dates';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { examLibrary, type Point } from '../../content/examPapers';
import { type Change, collection } from '../../records';
import type { GradedQuestion } from './verdicts';

/** A round of practice lights a point when it has so many answers, and so many of them are right. */
const LIGHTING = { answers: 3, share: 0.8 };

/** Days until the next review, after each one that was passed in a row. */
const INTERVALS = [1, 3, 7, 14, 30] as const;
const AFTER_A_MISS = 1;

interface Progress {
  correct: number;
  wrong: number;
  rounds: number;
  status: 'learning' | 'remembered' | 'forgotten';
  /** The study day of the next review; missing as long as the point was never lit nor missed. */
  due?: string;
  /** Reviews passed in a row. */
  passed: number;
}

export const pointsOf = (learnerId: string, language: LanguageCode) =>
  collection<Progress>(`exam-points/${learnerId}/${language}`);

const NEW: Progress = { correct: 0, wrong: 0, rounds: 0, status: 'learning', passed: 0 };

function counted(before: Progress | undefined, verdicts: readonly boolean[]): Progress {
  const { correct, wrong, rounds, ...rest } = before ?? NEW;
  const right = verdicts.filter(Boolean).length;
  return { ...rest, correct: correct + right, wrong: wrong + verdicts.length - right, rounds: rounds + 1 };
}

/** A missed point comes back on the same day. */
const forgotten = (progress: Progress, today: string): Progress => ({
  ...progress,
  status: 'forgotten',
  due: today,
  passed: 0,
});

/** What a paper or a mock exam does to the points of its questions. */
export function missedPoints({ learner, language, now }: Call, graded: GradedQuestion[]): Change[] {
  const points = pointsOf(learner.id, language);
  const verdicts = new Map<string, boolean[]>();
  for (const { question, isCorrect } of graded) {
    for (const id of question.points) verdicts.set(id, [...(verdicts.get(id) ?? []), isCorrect]);
  }
  return [...verdicts].map(([id, all]) => {
    const progress = counted(points.get(id), all);
    return points.put(id, all.every(Boolean) ? progress : forgotten(progress, dayOf(now)));
  });
}

export function practised({ learner, language, now }: Call, id: string, verdicts: boolean[]) {
  const points = pointsOf(learner.id, language);
  const before = points.get(id);
  const progress = counted(before, verdicts);
  const today = dayOf(now);
  const right = verdicts.filter(Boolean).length;
  const lighted = verdicts.length >= LIGHTING.answers && right / verdicts.length >= LIGHTING.share;
  if (!lighted) {
    const after = right < verdicts.length ? forgotten(progress, today) : progress;
    return { lighted, after, change: points.put(id, after) };
  }
  const isOnSchedule = before?.status === 'remembered' && (before.due ?? '') > today;
  const after: Progress = isOnSchedule
    ? progress
    : { ...progress, status: 'remembered', due: addDays(today, INTERVALS[0]), passed: 0 };
  return { lighted, after, change: points.put(id, after) };
}

export function reviewed({ learner, language, now }: Call, id: string, verdicts: boolean[]) {
  const points = pointsOf(learner.id, language);
  const progress = counted(points.get(id), verdicts);
  const passed = verdicts.every(Boolean);
  const intervalDays = passed
    ? (INTERVALS[Math.min(progress.passed, INTERVALS.length - 1)] ?? AFTER_A_MISS)
    : AFTER_A_MISS;
  const change = points.put(id, {
    ...progress,
    status: passed ? 'remembered' : 'forgotten',
    due: addDays(dayOf(now), intervalDays),
    passed: passed ? progress.passed + 1 : 0,
  });
  return { passed, intervalDays, change };
}

const two = (value: number) => String(Math.trunc(value)).padStart(2, '0');

/** With the zone of this machine, since clients show the day as it stands there. */
function startOf(day: string): string {
  const minutes = -new Date(`${day}T00:00:00`).getTimezoneOffset();
  const size = Math.abs(minutes);
  return `${day}T00:00:00${minutes < 0 ? '-' : '+'}${two(size / 60)}:${two(size % 60)}`;
}

export const progressRecord = (progress?: Progress): KnowledgePointProgress | undefined =>
  progress && {
    correctCount: progress.correct,
    wrongCount: progress.wrong,
    exposureCount: progress.rounds,
    status: progress.status,
    nextReviewAt: progress.due && startOf(progress.due),
  };

/**
 * The points to review today, the longest due first. They are counted for the language, not for an exam: every
 * number that a learner sees leads to the same list.
 */
export function duePoints({ language, now }: Call, learnerId: string): Point[] {
  const points = pointsOf(learnerId, language);
  const dayOfPoint = ({ id }: Point) => points.get(id)?.due ?? '';
  return examLibrary(language)
    .points.filter((point) => dayOfPoint(point) !== '' && dayOfPoint(point) <= dayOf(now))
    .sort((a, b) => dayOfPoint(a).localeCompare(dayOfPoint(b)));
}
