/*
 * Joins the route to the shared lesson page and runner. The page loads the lesson that the route
 * names and, once it has one, calls the function given as its child. That function adds the
 * section's name and colours and the translated texts to what the page hands over.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import type { AcademyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { academyContinueTint } from '../../../lessons/kit/academyTints';
import { EmptyState } from '../../../ui/EmptyState';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LessonPage } from '../lesson/LessonPage';
import { LessonRunner } from '../lesson/LessonRunner';
import { sectionLook, sectionTint } from './section';

/** One lesson of the French, German, Russian or Vietnamese academy. */
export function MultilingualAcademyLessonScreen() {
  // The cast is not checked at run time, so whoever navigates here must supply matching
  // parameters.
  const { language, section, lessonId, step } = useRoute()
    .params as AcademyRoutes['MultilingualAcademyLesson'];
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  // No texts for a task are passed, so an unpassed quiz falls back to the general hint to answer
  // everything.
  return (
    <LessonPage
      language={language}
      lessonId={lessonId}
      step={step}
      missing={
        <View style={{ flex: 1, justifyContent: 'center', padding: 16 }}>
          <EmptyState title={t('academy.lessonMissing')} />
        </View>
      }
    >
      {(open) => (
        <LessonRunner
          {...open}
          language={language}
          group={t(sectionLook(section).name)}
          accent={sectionTint(section, colors)}
          fill={academyContinueTint(section, isDark)}
          triesAfter="examples"
          texts={{
            examples: t('academy.step.examples'),
            quiz: t('academy.step.practice'),
            vocabulary: t('academy.vocabulary'),
            complete: t('academy.completeLesson'),
            completed: t('academy.lessonComplete'),
            back: t('academy.backToLessons'),
          }}
        />
      )}
    </LessonPage>
  );
}
