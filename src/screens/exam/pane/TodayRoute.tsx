import { Fragment } from 'react';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteChapterHeader } from '../../../lessons/kit/AcademyRouteChapterHeader';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteListCard } from '../../../lessons/kit/AcademyRouteListCard';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamLoadingCard } from '../kit/ExamLoadingCard';
import { ExamRouteRow } from './ExamRouteRow';
import { EmptyCard, RetryCard, RouteSectionHead } from './RouteParts';
import type { ExamTodayTask } from './todayTasks';
import type { PaneProgress } from './usePaneProgress';

interface Props {
  progress: PaneProgress;
  tasks: ExamTodayTask[];
  onTask(task: ExamTodayTask): void;
}

/** What to do today, one thing after the other. */
export function TodayRoute({ progress, tasks, onTask }: Props) {
  const { t } = useUiLocale();
  const { dashboard, papersRead, isLoadingToday } = progress;
  const failed = [dashboard, papersRead].filter(({ isError }) => isError);
  const counts = `${tasks.filter(({ done }) => done).length}/${Math.max(1, tasks.length)}`;
  function content() {
    if (isLoadingToday) return <ExamLoadingCard label={t('exam.pane.buildingToday')} />;
    if (failed.length > 0) {
      const retry = () => failed.forEach(({ refetch }) => void refetch());
      return <RetryCard label={t('exam.pane.todayFail')} onRetry={retry} />;
    }
    if (tasks.length === 0) return <EmptyCard label={t('exam.pane.noTodoExam')} />;
    return <Tasks tasks={tasks} counts={counts} onTask={onTask} />;
  }
  return (
    <>
      <RouteSectionHead meta={counts} />
      {content()}
    </>
  );
}

function Tasks({ tasks, counts, onTask }: Pick<Props, 'tasks' | 'onTask'> & { counts: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const current = tasks.find(({ done }) => !done);
  const accents = { review: colors.accentInk, study: colors.blue, paper: colors.amber };
  return (
    <AcademyRouteListCard colors={colors}>
      <AcademyRouteChapterHeader
        eyebrow={t('exam.pane.todayShort')}
        title={t('exam.pane.todayRouteTitle')}
        meta={counts}
        accent={colors.amber}
        metaTint={current ? undefined : colors.olive}
        colors={colors}
      />
      <AcademyRouteHairline colors={colors} />
      {tasks.map((task, i) => (
        <Fragment key={task.key}>
          {i > 0 && <AcademyRouteHairline colors={colors} inset />}
          <ExamRouteRow
            number={i + 1}
            title={task.label}
            meta={task.sub}
            done={task.done}
            current={task === current}
            accent={accents[task.key]}
            onPress={task.done ? undefined : () => onTask(task)}
          />
        </Fragment>
      ))}
    </AcademyRouteListCard>
  );
}
