import { StyleSheet } from 'react-native';
import type { SpecialtyCourse } from '../../../courses/specialty/course';
import type { SpecialtyLesson } from '../../../courses/specialty/lesson';
import { readSpecialtyProgress } from '../../../courses/specialty/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { BadgeCheck } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export function CourseComplete({ course, lesson }: { course: SpecialtyCourse; lesson: SpecialtyLesson }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // Lessons can be taken in any order, so the last one may be done before the others.
  const done = readSpecialtyProgress(course.kind);
  const isFinished = course.lessons.every(({ id }) => done.has(id));
  return (
    <LiveView live="status" style={styles.page}>
      <BadgeCheck size={76} strokeWidth={1.7} color={colors.olive} />
      <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
        {isFinished ? t('academy.specialty.kindDone', { kind: course.title }) : t('academy.lessonComplete')}
      </AcademyText>
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>
        {t('academy.specialty.lessonMeta', { title: lesson.title, n: lesson.number })}
      </AcademyText>
    </LiveView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  title: { fontSize: 22, lineHeight: 30, fontWeight: '900', textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});
