import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { Check, ChevronDown, Lock } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AcademyRouteHairline } from '../AcademyRouteHairline';
import { ON_TINT, SAGE, SAGE_DIGITS, tintedInk } from '../academyTints';
import { CourseLessonRow } from './CourseLessonRow';
import { type AcademyCourseUnit, doneIn, type UnitStatus } from './courseRecords';

interface Props {
  unit: AcademyCourseUnit;
  /** Its place in the course, counted from 1. */
  number: number;
  status: UnitStatus;
  currentLesson?: string;
  open: boolean;
  accent: string;
  onToggle(): void;
  onOpenLesson(lessonId: string): void;
}

/** A unit that opens to show its lessons. */
export function CourseUnitCard(props: Props) {
  const { unit, number, status, currentLesson, open, accent, onToggle } = props;
  const { lessons, title } = unit;
  const theme = useAppTheme();
  const { colors } = theme;
  const { t } = useUiLocale();
  const say = useAcademyContent();
  const eyebrow = t('academy.course.unitEyebrow', { n: number, count: lessons.length });
  const chip = chipText(status, doneIn(lessons), lessons.length, t);
  const isCurrent = status === 'current';
  const accentInk = tintedInk(accent, theme);
  const chipInk = isCurrent ? accentInk : status === 'done' ? colors.oliveInk : colors.ink3;
  const chipGround = isCurrent
    ? tint(accent, '1f')
    : status === 'done'
      ? tint(colors.olive, '24')
      : colors.glassTrack;

  return (
    <View style={[academyCard(colors), status === 'locked' && { opacity: 0.78 }]}>
      <Tap
        label={[eyebrow, say(title), chip].join(' ')}
        expanded={open}
        disabled={lessons.length === 0}
        onPress={onToggle}
        style={styles.head}
      >
        <UnitMark status={status} number={number} accent={accent} />
        <View style={styles.texts}>
          <AcademyText style={[styles.eyebrow, { color: isCurrent ? accentInk : colors.ink3 }]}>
            {eyebrow}
          </AcademyText>
          <AcademyText style={[styles.title, { color: colors.ink }]}>{title}</AcademyText>
        </View>
        <View style={[styles.chip, { backgroundColor: chipGround }]}>
          <AcademyText style={[styles.chipText, { color: chipInk }]}>{chip}</AcademyText>
        </View>
        {lessons.length > 0 && (
          <View style={open && styles.up}>
            <ChevronDown size={17} color={colors.ink3} />
          </View>
        )}
      </Tap>
      {open && <AcademyRouteHairline colors={colors} />}
      {open &&
        lessons.map((lesson, i) => (
          <Fragment key={lesson.id}>
            {i > 0 && <AcademyRouteHairline colors={colors} inset />}
            <CourseLessonRow
              lesson={lesson}
              current={lesson.id === currentLesson}
              accent={accent}
              onPress={() => props.onOpenLesson(lesson.id)}
            />
          </Fragment>
        ))}
    </View>
  );
}

function chipText(status: UnitStatus, done: number, total: number, t: ReturnType<typeof useUiLocale>['t']) {
  if (status === 'done') return t('starter.unitChip.done');
  if (status === 'current') return t('starter.unitChip.current', { done, total });
  return done > 0 ? `${done}/${total}` : t('starter.unitChip.lessons', { n: total });
}

function UnitMark({ status, number, accent }: { status: UnitStatus; number: number; accent: string }) {
  const { colors } = useAppTheme();
  const isCurrent = status === 'current';
  return (
    <View style={[styles.mark, { backgroundColor: isCurrent ? accent : tint(SAGE, '1f') }]}>
      {status === 'done' ? (
        <Check size={16} strokeWidth={2.8} color={colors.olive} />
      ) : status === 'locked' ? (
        <Lock size={14} color={colors.ink3} />
      ) : (
        <Num style={[styles.number, { color: isCurrent ? ON_TINT : SAGE_DIGITS }]}>{twoDigits(number)}</Num>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  mark: { width: 34, height: 34, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 13 },
  texts: { flex: 1, minWidth: 0 },
  eyebrow: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  chip: { borderRadius: 10, paddingHorizontal: 8, minHeight: 20, justifyContent: 'center' },
  chipText: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
  up: { transform: [{ rotate: '180deg' }] },
});
