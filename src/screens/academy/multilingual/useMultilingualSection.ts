/*
 * Joins the lessons of a section with the learner's completed ids and works out from them where to
 * go on. Their texts follow the interface language. The result also carries `open`, which
 * navigates to a lesson with the language and section already filled in.
 */
import { useNavigation } from '@react-navigation/native';
import { useCompleted } from '../../../core/academyProgress';
import { multilingualLessons } from '../../../courses/academyLessons';
import { multilingualProgressScope } from '../../../courses/multilingualAcademy';
import { turnedContent } from '../../../i18n/turnedContent';
import { useUiLocale } from '../../../i18n/uiLocale';

/** The lessons of a section with the learner's marks, and where to go on. */
export function useMultilingualSection(language: string, section: string) {
  const { locale, t } = useUiLocale();
  const { navigate } = useNavigation();
  const done = useCompleted(language, multilingualProgressScope(section));
  const lessons = multilingualLessons(language, section).map((lesson, i) => ({
    ...turnedContent(lesson, locale),
    number: i + 1,
    done: done.has(lesson.id),
    minutesLabel: t('academy.estimatedMinutes', { n: lesson.minutes }),
  }));
  // The first gap counts: with lessons 1 and 3 of 4 done, `next` is 2 and `review` is 3. When all
  // are done it is undefined.
  const next = lessons.find((lesson) => !lesson.done);
  return {
    lessons,
    doneCount: lessons.filter((lesson) => lesson.done).length,
    allDone: lessons.length > 0 && !next,
    /** The next lesson, or the first one when all are done. */
    target: next ?? lessons[0],
    review: lessons.findLast((lesson) => lesson.done) ?? lessons[0],
    // An empty section has no target, so a missing id is ignored.
    open: (lessonId: string | undefined, step = 0) => {
      if (lessonId) navigate('MultilingualAcademyLesson', { language, section, lessonId, step });
    },
  };
}

export type MultilingualSection = ReturnType<typeof useMultilingualSection>;
