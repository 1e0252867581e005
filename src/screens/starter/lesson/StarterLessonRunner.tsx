import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { AcademyRoutes } from '../../../core/routes';
import { isLessonOpen } from '../../../courses/lessonOpen';
import { readCourseDone } from '../../../courses/starter/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { useGoBack } from '../../../ui/useGoBack';
import { AdvancedRunner } from '../conversation/AdvancedRunner';
import { sceneToPlay } from '../conversation/lessonTexts';
import { StarterStageZeroRunner } from '../sounds/StarterStageZeroRunner';
import { LessonFallback } from './LessonFallback';
import { UnavailableCard } from './UnavailableCard';
import { useCourseLesson } from './useCourseLesson';

/** One lesson of the starter course, if the learner has got there. */
export function StarterLessonRunner() {
  const { lessonId, track } = useRoute().params as AcademyRoutes['StarterCourseLesson'];
  const { t } = useUiLocale();
  const leave = useGoBack();
  const query = useCourseLesson(lessonId, track);
  if (!query.data) {
    return (
      <LessonFallback query={query}>
        <UnavailableCard title={t('starter.contentNotFound')} cta={t('common.back')} onBack={leave} />
      </LessonFallback>
    );
  }
  return (
    <ContentLocaleContext value={query.data.lesson.contentLocale}>
      <OpenLesson key={`${query.data.track} ${query.data.lesson.id}`} {...query.data} />
    </ContentLocaleContext>
  );
}

function OpenLesson({
  course,
  lesson,
  track,
  guidance,
}: NonNullable<ReturnType<typeof useCourseLesson>['data']>) {
  const { t } = useUiLocale();
  const leave = useGoBack();
  // Read once, so that finishing the lesson here does not close it.
  const [done] = useState(() => readCourseDone(course.lang));
  const [isOpen] = useState(() => isLessonOpen(course, done, lesson.id));
  if (!isOpen) {
    return (
      <UnavailableCard
        title={t('starter.lessonLocked')}
        body={t('starter.lessonLockedBody')}
        cta={t('starter.backRoute')}
        onBack={leave}
      />
    );
  }
  if (lesson.stage === 0) return <StarterStageZeroRunner lesson={lesson} course={course} track={track} />;
  const skin = sceneToPlay(lesson, track);
  return skin ? (
    <AdvancedRunner
      lesson={lesson}
      course={course}
      track={track}
      skin={skin}
      guidance={guidance}
      initiallyCompleted={done.has(lesson.id)}
    />
  ) : (
    <UnavailableCard
      header={lesson.title}
      title={t('adv.loadFailed')}
      body={t('adv.loadFailedMsg', { id: lesson.id })}
      cta={t('adv.backList')}
      onBack={leave}
    />
  );
}
