import type { UiLocale } from '../../core/language';
import { koreanSpecialtyCourse, type SpecialtyLessonRef } from './course';

/** For each point of Japanese grammar the first lesson on forms that belongs to it. */
export function relatedForms(locale: UiLocale): ReadonlyMap<string, SpecialtyLessonRef> {
  const forms = new Map<string, SpecialtyLessonRef>();
  for (const lesson of koreanSpecialtyCourse('conjugation', locale).lessons) {
    for (const point of lesson.relatedGrammar) if (!forms.has(point)) forms.set(point, lesson);
  }
  return forms;
}
