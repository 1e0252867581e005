import type { ExamDashboard, ExamPaper } from '../../../core/records/exam';
import type { Translate } from '../../../i18n/uiLocale';

export interface ExamTodayTask {
  key: 'review' | 'study' | 'paper';
  done: boolean;
  label: string;
  sub: string;
  /** The point to study, or the paper to take. */
  pointId?: string;
  paper?: ExamPaper;
}

interface Today {
  dashboard: ExamDashboard;
  dueCount: number;
  papers: ExamPaper[];
  nextPaper?: ExamPaper;
}

function paperTask({ papers, nextPaper }: Today, t: Translate): ExamTodayTask {
  if (!nextPaper) {
    const texts = { label: t('exam.pane.doPracticePlain'), sub: t('exam.pane.bankDone') };
    return { key: 'paper', done: papers.length > 0, ...texts };
  }
  const isOfficial = nextPaper.sourceType === 'official_past_paper';
  const title = nextPaper.title || t('exam.pane.yearPaper', { year: nextPaper.year });
  return {
    key: 'paper',
    done: false,
    label: t(isOfficial ? 'exam.pane.doPaper' : 'exam.pane.doPractice', { title }),
    sub: t(isOfficial ? 'exam.pane.fullHint' : 'exam.pane.practiceHint'),
    paper: nextPaper,
  };
}

/** What is due comes first, then something new, then a paper. */
export function examTodayTasks(today: Today, t: Translate): ExamTodayTask[] {
  const { dashboard, dueCount } = today;
  const paper = paperTask(today, t);
  if (!dashboard.stats?.totalPoints) return [paper];
  const point = dashboard.continuePoint;
  const done = dueCount === 0;
  return [
    {
      key: 'review',
      done,
      label: done ? t('exam.pane.reviewDone') : t('exam.pane.reviewDue', { n: dueCount }),
      sub: t(done ? 'exam.pane.reviewDoneSub' : 'exam.pane.reviewDueSub'),
    },
    {
      key: 'study',
      done: false,
      label: point ? t('exam.pane.continuePoint', { name: point.canonicalName }) : t('exam.pane.newPoint'),
      sub: t(point ? 'exam.pane.continuePointSub' : 'exam.pane.newPointSub'),
      pointId: point?.id,
    },
    paper,
  ];
}
