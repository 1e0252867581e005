import { useCantoneseContentPreference } from '../../core/cantonesePreference';
import { useLearningLanguage } from '../../core/learningLanguage';
import { getStarterCourse } from '../../courses/starter/course';
import type { StarterCourse } from '../../courses/starter/courseRecords';
import { useUiLocale } from '../../i18n/uiLocale';

/** The course of the edition, as the learner wants it written; null while it has no lessons. */
export function useStarterCourse(): StarterCourse | null {
  const { locale } = useUiLocale();
  // Subscribed, because another page may change the script.
  useCantoneseContentPreference();
  return getStarterCourse(useLearningLanguage(), locale);
}
