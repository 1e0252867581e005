import type { ExamTarget } from '../../../courses/examTargets';
import type { Translate } from '../../../i18n/uiLocale';
import { paperDisplayTitle } from '../rules/paperNames';
import type { ExamTodayTask } from './todayTasks';
import type { PaneProgress } from './usePaneProgress';

/** The texts of the card above the route. */
export interface NextStep {
  eyebrow: string;
  title: string;
  meta: string;
  /** Everything was done once, and the card leads back to the beginning. */
  isReplay: boolean;
}

const EDGES = /^[\s·-]+|[\s·-]+$/g;

/** The title without the exam's name and the remark that the paper is our own, which the page shows anyway. */
export function shortPaperTitle(displayed: string, { shortTitle, title }: ExamTarget): string {
  let text = displayed.replace(/（原创）|\(原创\)|（原創）|\(original\)/, '').trim();
  for (const name of [shortTitle, title]) {
    if (name && text.startsWith(name)) text = text.slice(name.length).replace(EDGES, '') || text;
  }
  return text || displayed;
}

/** For the targets whose route is made of papers. */
export function nextPaperStep(
  { papers, nextPaper, doneCount, dueCount }: PaneProgress,
  target: ExamTarget,
  t: Translate,
): NextStep {
  const isCantonese = target.languageCode === 'yue';
  if (papers.length === 0) {
    return {
      eyebrow: t(isCantonese ? 'exam.pane.nextFirstPack' : 'exam.pane.nextFirst'),
      title: isCantonese
        ? t('exam.pane.startYue')
        : t('exam.pane.startPractice', { title: target.shortTitle }),
      meta:
        dueCount > 0
          ? t('exam.pane.duePoints', { n: dueCount })
          : t(isCantonese ? 'exam.pane.sixOriginal' : 'exam.pane.listReady'),
      isReplay: false,
    };
  }
  const unit = t(isCantonese ? 'exam.pane.pack' : 'exam.pane.set');
  const progress = t('exam.pane.progressUnit', { done: doneCount, total: papers.length, unit });
  const meta = progress + (dueCount > 0 ? t('exam.pane.dueTail', { n: dueCount }) : '');
  if (!nextPaper) {
    return {
      eyebrow: t(isCantonese ? 'exam.pane.allPacksDone' : 'exam.pane.allPapersDone'),
      title: t(isCantonese ? 'exam.pane.replayAnyPack' : 'exam.pane.replayAny'),
      meta,
      isReplay: true,
    };
  }
  const displayed = paperDisplayTitle(nextPaper, papers, target.languageCode === 'en', t);
  return {
    eyebrow: t(isCantonese ? 'exam.pane.nextDrill' : 'exam.pane.nextPaper'),
    title: shortPaperTitle(displayed, target),
    meta,
    isReplay: false,
  };
}

/** For the targets whose route is a plan for today. */
export function nextTodayStep(
  { dashboard }: Pick<PaneProgress, 'dashboard'>,
  tasks: ExamTodayTask[],
  target: ExamTarget,
  t: Translate,
): NextStep {
  const current = tasks.find(({ done }) => !done);
  const counts = { done: tasks.filter(({ done }) => done).length, all: Math.max(1, tasks.length) };
  const { totalPoints: total = 0, rememberedPoints: remembered = 0 } = dashboard.data?.stats ?? {};
  const meta =
    total > 0
      ? t('exam.pane.masteryToday', { remembered, total, ...counts })
      : t('exam.pane.todayCount', { done: counts.done, total: counts.all });
  if (current) return { eyebrow: t('exam.pane.nextToday'), title: current.label, meta, isReplay: false };
  return tasks.length > 0
    ? {
        eyebrow: t('exam.pane.todayDoneShort'),
        title: t('exam.pane.goPapersOrReview'),
        meta,
        isReplay: true,
      }
    : { eyebrow: t('exam.pane.nextStart'), title: target.title, meta, isReplay: false };
}
