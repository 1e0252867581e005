import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import {
  courseNeedsTrackChoice,
  courseTrackConfig,
  resolveCourseTrack,
} from '../../../courses/starter/goals';
import { readCourseDone, readCourseTrack, writeCourseTrack } from '../../../courses/starter/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { AcademyText, ContentLocaleContext } from '../../../ui/AcademyText';
import { CircleCheck } from '../../../ui/icons';
import { Screen } from '../../../ui/Screen';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { RunnerButton } from '../lesson/RunnerButton';
import { StageNotReady } from '../stage/StageNotReady';
import { useStarterCourse } from '../useStarterCourse';
import { TrackCard } from './TrackCard';

/** Where learners say what they learn for; the scenes of the course follow it. */
export function StarterTrackSelectScreen() {
  const language = useLearningLanguage();
  const { colors } = useAppTheme();
  const { locale, t } = useUiLocale();
  const { navigate } = useNavigation();
  const course = useStarterCourse();
  const [selected, select] = useState(() => course && resolveCourseTrack(course, readCourseTrack(language)));
  if (!course || !selected) return <StageNotReady title={t('starter.trackSelectTitle')} />;

  const letters = course.lessons.filter(({ stage }) => stage === 0);
  const finished = readCourseDone(language);
  const done = letters.filter(({ id }) => finished.has(id)).length;
  const isThrough = letters.length > 0 && done === letters.length;
  const counts = { script: course.presentation.stageNames[0], done, total: letters.length };
  const hasChoice = courseNeedsTrackChoice(course);
  const { displayName: name } = courseTrackConfig(course, selected, locale);

  return (
    <ContentLocaleContext value={locale}>
      <Screen
        header={
          <AcademySubpageHeader
            title={t('starter.trackSelectTitle')}
            meta={t('starter.scriptDone', counts)}
          />
        }
      >
        <View style={styles.row}>
          <CircleCheck size={20} strokeWidth={2.3} color={isThrough ? colors.greenInk : colors.blueInk} />
          <AcademyText style={[styles.progress, { color: isThrough ? colors.greenInk : colors.ink3 }]}>
            {t(isThrough ? 'starter.stageZeroDone' : 'starter.stageZeroProgress', counts)}
          </AcademyText>
        </View>
        <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
          {hasChoice
            ? t('starter.whyLearn', { language: course.presentation.languageName })
            : t('starter.coreRoute')}
        </AcademyText>
        <AcademyText style={[styles.text, { color: colors.ink3 }]}>
          {hasChoice ? t('starter.trackHint') : course.presentation.routeSubtitle}
        </AcademyText>
        <View role="radiogroup" aria-label={t('starter.trackSelectTitle')} style={styles.list}>
          {course.tracks.map((track) => (
            <TrackCard
              key={track}
              track={courseTrackConfig(course, track, locale)}
              starterMark={course.presentation.starterMark}
              selected={track === selected}
              onPress={() => select(track)}
            />
          ))}
        </View>
        <RunnerButton
          label={t('starter.startAsCta', { name })}
          onPress={() => {
            writeCourseTrack(language, selected);
            navigate('AcademyHome', { tab: 'starter' });
          }}
        />
        <AcademyText style={[styles.note, { color: colors.ink3 }]}>
          {hasChoice ? t('starter.tracksOpen', { n: course.tracks.length }) : t('starter.singleRoute')}
        </AcademyText>
      </Screen>
    </ContentLocaleContext>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  progress: { flex: 1, fontSize: 13, lineHeight: 19, fontWeight: '700' },
  title: { fontSize: 27, lineHeight: 35, fontWeight: '900' },
  text: { fontSize: 13, lineHeight: 20 },
  list: { gap: 10, paddingVertical: 8 },
  note: { fontSize: 12, lineHeight: 17, textAlign: 'center' },
});
