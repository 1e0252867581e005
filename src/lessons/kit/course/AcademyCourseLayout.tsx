import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AcademyPaneKey } from '../../../courses/academyPanes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useAcademyContent } from '../../../ui/AcademyText';
import type { Icon } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AcademyCertificateCard } from '../AcademyCertificateCard';
import { AcademyContinueHero } from '../AcademyContinueHero';
import { academyContinueTint } from '../academyTints';
import { CourseRouteCard } from './CourseRouteCard';
import { CourseSegmentRow } from './CourseSegmentRow';
import { CourseTargetBar } from './CourseTargetBar';
import { CourseToolTile } from './CourseToolTile';
import { CourseUnitCard } from './CourseUnitCard';
import {
  type AcademyCourseCurrent,
  type AcademyCourseSegment,
  type AcademyCourseTarget,
  type AcademyCourseTool,
  type AcademyCourseUnit,
  doneIn,
  unitStatus,
} from './courseRecords';

export interface AcademyCourseLayoutProps {
  pane: AcademyPaneKey;
  courseName: string;
  target?: AcademyCourseTarget;
  segment?: AcademyCourseSegment;
  current?: AcademyCourseCurrent;
  tools: AcademyCourseTool[];
  units: AcademyCourseUnit[];
  /** What the learner can do at the end. */
  outcome: ReactNode;
  certificateIcon: Icon;
  emptyState?: ReactNode;
  onOpenLesson(lessonId: string): void;
}

/** The overview of a course: where to go on, its units, and its end. It neither scrolls nor stores anything. */
export function AcademyCourseLayout(props: AcademyCourseLayoutProps) {
  const { pane, courseName, current, units, onOpenLesson } = props;
  const { isDark, colors } = useAppTheme();
  const { t } = useUiLocale();
  const say = useAcademyContent();
  /** Until the learner has touched a unit, the current one is open. */
  const [chosen, setChosen] = useState<string | null>();

  const accent = academyContinueTint(pane, isDark);
  const lessons = units.flatMap((unit) => unit.lessons);
  const total = lessons.length;
  const done = doneIn(lessons);
  const finished = total > 0 && done >= total;
  const percent = Math.min(100, Math.round((done / Math.max(1, total)) * 100));
  const statuses = units.map((unit) => unitStatus(unit, current?.lessonId));
  const currentUnit = units.find((unit) => unit.lessons.some(({ id }) => id === current?.lessonId));
  const open = chosen === undefined ? currentUnit?.id : chosen;

  const eyebrow = current
    ? t('academy.course.lessonEyebrow', { n: current.number, name: say(courseName) })
    : courseName;
  const title = current?.title ?? t('academy.comeBack');
  const meta = t('starter.lessonsMeta', { done, total });
  return (
    <View style={styles.column}>
      {props.target && <CourseTargetBar target={props.target} accent={accent} />}
      {props.segment && <CourseSegmentRow segment={props.segment} accent={accent} />}
      <AcademyContinueHero
        pane={pane}
        eyebrow={eyebrow}
        title={title}
        subtitle={current?.subtitle}
        progress={done / Math.max(1, total)}
        meta={meta}
        retry={finished}
        actionLabel={t(finished ? 'academy.replay' : 'common.continue')}
        disabled={!current}
        accessibilityLabel={[say(eyebrow), say(title), meta, `${percent}%`].join(' ')}
        onPress={() => current && onOpenLesson(current.lessonId)}
      />
      <View style={styles.tools}>
        {props.tools.map(({ key, ...tool }) => (
          <CourseToolTile key={key} {...tool} />
        ))}
      </View>
      <CourseRouteCard units={units} statuses={statuses} current={currentUnit} done={done} total={total} />
      {props.emptyState}
      {units.map((unit, i) => (
        <CourseUnitCard
          key={unit.id}
          unit={unit}
          number={i + 1}
          status={statuses[i] ?? 'upcoming'}
          currentLesson={current?.lessonId}
          open={unit.id === open}
          accent={accent}
          onToggle={() => setChosen(unit.id === open ? null : unit.id)}
          onOpenLesson={onOpenLesson}
        />
      ))}
      <AcademyCertificateCard
        icon={props.certificateIcon}
        finished={finished}
        title={t(finished ? 'academy.cleared' : 'academy.clearing', { title: say(courseName) })}
        subtitle={props.outcome}
        percent={percent}
        colors={colors}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 14 },
  tools: { flexDirection: 'row', gap: 10 },
});
