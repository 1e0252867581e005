import type { ExamDashboard } from '../../../src/core/records/exam';
import type { Call } from '../../call';
import type { Point } from '../../content/examPapers';
import { isWhole } from '../../study/examAttempts';
import { summaryOf, type Taken, takenBy } from './history';
import { duePoints, pointsOf } from './pointProgress';
import { pointRef, pointsIn, statsOf } from './points';
import { scoreOf } from './score';

/** Number of latest papers in the average. */
const RECENT = 10;
const RECOMMENDED = 3;

function averageOf(taken: Taken[]): number {
  const scores = taken.slice(0, RECENT).map(({ exam, attempt }) => scoreOf(exam, attempt).score);
  return scores.length > 0 ? scores.reduce((sum, score) => sum + score, 0) / scores.length : 0;
}

/** Leaves out points that are lit: they need no lesson. */
function openPoints(call: Call): { begun: Point[]; fresh: Point[] } {
  const progress = pointsOf(call.learner.id, call.language);
  const statusOf = ({ id }: Point) => progress.get(id)?.status;
  const open = pointsIn(call).filter((point) => statusOf(point) !== 'remembered');
  return { begun: open.filter(statusOf), fresh: open.filter((point) => !statusOf(point)) };
}

export function read(call: Call): ExamDashboard {
  const { input, learner } = call;
  const family = input.maybeText('examFamily');
  const level = input.maybeText('level');
  const taken = takenBy(call).filter(
    ({ exam: { target } }) =>
      (!family || target.examFamily === family) && (!level || target.examLevel === level),
  );
  const whole = taken.filter(({ exam, attempt }) => isWhole(exam, attempt));
  const papers = whole.filter(({ exam }) => !exam.isMock);
  const newest = papers.filter(({ exam }, i) => papers.findIndex((one) => one.exam === exam) === i);
  const { begun, fresh } = openPoints(call);
  const [current] = begun;
  const dueCount = duePoints(call, learner.id).length;
  return {
    stats: statsOf(call, learner.id),
    continuePoint: current && pointRef(current, call),
    overviewAttempts: input.flag('includeOverview')
      ? { list: newest.map((one) => summaryOf(one, call)), total: newest.length }
      : undefined,
    reviewSummary: { dueCount },
    dueReviewCount: dueCount,
    attemptCount: taken.length,
    // A drill of one skill says little about a whole paper.
    avgRecentScore: averageOf(whole.length > 0 ? whole : taken),
    recommended: [...begun, ...fresh].slice(0, RECOMMENDED).map((point) => pointRef(point, call)),
  };
}
