import { Fragment } from 'react';
import type { CoursePlanLesson } from '../../../courses/starter/koreanPlan';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteLessonRow } from '../../../lessons/kit/AcademyRouteLessonRow';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StarterRouteUnit } from './route';
import { stageName } from './routeTexts';
import { StarterUnitCard } from './StarterUnitCard';
import { lessonSubtitle } from './unitRows';
import type { StarterRoute } from './useStarterRoute';

interface Props {
  route: StarterRoute;
  unit: StarterRouteUnit;
  open: boolean;
  onToggle(): void;
}

export function UnitCard({ route, unit, open, onToggle }: Props) {
  const { t } = useUiLocale();
  return (
    <StarterUnitCard
      open={open}
      onToggle={onToggle}
      status={unit.status}
      mark={unit.mark}
      eyebrow={t('starter.unitEyebrow', {
        n: unit.order,
        stage: stageName(route.course.lang, unit.stage, t),
      })}
      title={unit.title}
      done={unit.doneCount}
      total={unit.lessons.length}
    >
      {() =>
        unit.lessons.map((lesson, i) => (
          <Row key={lesson.id} route={route} lesson={lesson} isFirst={i === 0} isSkipped={unit.skipped} />
        ))
      }
    </StarterUnitCard>
  );
}

interface RowProps {
  route: StarterRoute;
  lesson: CoursePlanLesson;
  isFirst: boolean;
  isSkipped: boolean;
}

function Row({ route, lesson, isFirst, isSkipped }: RowProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const done = route.isDone(lesson);
  const current = lesson === route.current;
  const subtitle = lessonSubtitle(lesson);
  const meta = isSkipped && !done ? [subtitle, t('starter.skipped')].filter(Boolean).join(' · ') : subtitle;
  return (
    <Fragment>
      {!isFirst && <AcademyRouteHairline colors={colors} inset />}
      <AcademyRouteLessonRow
        number={route.numberOf(lesson)}
        title={lesson.title}
        titleLines={2}
        meta={meta}
        metaLines={0}
        done={done}
        current={current}
        actionLabel={isSkipped && !done && !current ? t('starter.revisit') : undefined}
        accent={colors.olive}
        colors={colors}
        onPress={() => route.open(lesson)}
      />
    </Fragment>
  );
}
