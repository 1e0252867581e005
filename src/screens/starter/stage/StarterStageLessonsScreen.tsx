import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAcademyProgressRevision } from '../../../core/academyProgress';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { AcademyRoutes } from '../../../core/routes';
import { isLessonOpen } from '../../../courses/lessonOpen';
import {
  courseNeedsTrackChoice,
  courseTrackConfig,
  resolveCourseTrack,
} from '../../../courses/starter/goals';
import { readCourseDone } from '../../../courses/starter/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { AcademyText, ContentLocaleContext } from '../../../ui/AcademyText';
import { Screen } from '../../../ui/Screen';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useStarterCourse } from '../useStarterCourse';
import { StageLessonRow, type StageLessonStatus } from './StageLessonRow';
import { StageNotReady } from './StageNotReady';

/** The lessons of one stage of the course. */
export function StarterStageLessonsScreen() {
  const { stage, track, title } = useRoute().params as AcademyRoutes['StarterStageLessons'];
  const language = useLearningLanguage();
  const { colors } = useAppTheme();
  const { locale, t } = useUiLocale();
  const { navigate } = useNavigation();
  const [wanted, setWanted] = useState(track);
  useAcademyProgressRevision();
  const course = useStarterCourse();
  if (!course) return <StageNotReady title={title ?? t('starter.lessonsTitle')} />;

  const current = resolveCourseTrack(course, wanted);
  const done = readCourseDone(language);
  const lessons = course.lessons.filter((lesson) => lesson.stage === stage);
  const isReady = ({ tracks }: (typeof lessons)[number]) => stage === 0 || tracks.includes(current);
  const statusOf = (lesson: (typeof lessons)[number]): StageLessonStatus => {
    if (!isLessonOpen(course, done, lesson.id)) return 'locked';
    if (done.has(lesson.id)) return 'done';
    return isReady(lesson) ? 'ready' : 'preparing';
  };
  const counts = { done: lessons.filter(({ id }) => done.has(id)).length, total: lessons.length };
  const hasChoice = stage > 0 && courseNeedsTrackChoice(course);

  return (
    <ContentLocaleContext value={locale}>
      <Screen
        header={
          <AcademySubpageHeader title={title ?? `Stage ${stage}`} meta={t('starter.lessonsDone', counts)} />
        }
      >
        <View style={[academyCard(colors), styles.card]}>
          <View style={styles.head}>
            <View style={styles.fill}>
              <AcademyText style={[styles.eyebrow, { color: colors.accentInk }]}>
                {t(stage === 0 ? 'starter.basicCourse' : 'starter.currentRoute')}
              </AcademyText>
              <AcademyText style={[styles.title, { color: colors.ink }]}>
                {stage === 0
                  ? `Stage 0 · ${course.presentation.stageNames[0] || t('starter.foundation')}`
                  : courseTrackConfig(course, current, locale).displayName}
              </AcademyText>
            </View>
            <AcademyText style={[styles.eyebrow, { color: colors.ink3 }]}>
              {t('starter.readyCount', { ready: lessons.filter(isReady).length, total: lessons.length })}
            </AcademyText>
          </View>
          {hasChoice && (
            <View role="tablist" style={styles.tabs}>
              {course.tracks.map((each) => {
                const isChosen = each === current;
                const { displayName } = courseTrackConfig(course, each, locale);
                return (
                  <Tap
                    key={each}
                    role="tab"
                    on={isChosen}
                    label={displayName}
                    onPress={() => setWanted(each)}
                    style={[styles.tab, { backgroundColor: isChosen ? colors.accent : colors.surfaceSoft }]}
                  >
                    <AcademyText
                      style={[styles.eyebrow, { color: isChosen ? colors.onAccent : colors.ink2 }]}
                    >
                      {displayName}
                    </AcademyText>
                  </Tap>
                );
              })}
            </View>
          )}
          {stage > 0 && !hasChoice && (
            <AcademyText style={[styles.eyebrow, { color: colors.ink3 }]}>
              {t('starter.singleSaved')}
            </AcademyText>
          )}
        </View>
        {lessons.map((lesson) => (
          <StageLessonRow
            key={lesson.id}
            lesson={lesson}
            status={statusOf(lesson)}
            isReady={isReady(lesson)}
            onOpen={() => navigate('StarterCourseLesson', { lessonId: lesson.id, track: current })}
          />
        ))}
      </Screen>
    </ContentLocaleContext>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1, minWidth: 0 },
  eyebrow: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '900' },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tab: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 18 },
});
