import { useRoute } from '@react-navigation/native';
import type { AcademyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { useGoBack } from '../../../ui/useGoBack';
import { LessonFallback } from '../lesson/LessonFallback';
import { UnavailableCard } from '../lesson/UnavailableCard';
import { useCourseLesson } from '../lesson/useCourseLesson';
import { HandwritingPage } from './HandwritingPage';

/** Where the items of a lesson are written by hand, one after another. */
export function CourseHandwritingScreen() {
  const { lessonId = '' } = (useRoute().params ?? {}) as NonNullable<AcademyRoutes['CourseHandwriting']>;
  const { t } = useUiLocale();
  const leave = useGoBack();
  const query = useCourseLesson(lessonId);
  if (!query.data) {
    return (
      <LessonFallback query={query}>
        <UnavailableCard
          header={t('starter.handwritingLesson')}
          title={t('starter.lessonMissing')}
          body={t('starter.lessonMissingBody')}
          cta={t('common.back')}
          onBack={leave}
        />
      </LessonFallback>
    );
  }
  return (
    <ContentLocaleContext value={query.data.lesson.contentLocale}>
      <HandwritingPage lesson={query.data.lesson} course={query.data.course} onLeave={leave} />
    </ContentLocaleContext>
  );
}
