import { getCantoneseContentPreference } from '../../core/cantonesePreference';
import type { UiLocale } from '../../core/language';
import type { StarterLessonFile } from '../../data/starterFile';
import { turnedContent } from '../../i18n/turnedContent';
import { classOf } from '../../lang/wordRows';
import { inCantoneseForm } from './cantoneseForms';
import type { CourseGlossaryEntry, CourseLesson, CourseLessonRef } from './courseRecords';
import { rowOfItem } from './rowOfItem';

interface WordRow {
  token: string;
  reading?: string;
  meaning: string;
  note?: string;
}

export const glossaryEntry = ({ token, reading, meaning, note }: WordRow): CourseGlossaryEntry => ({
  target: token,
  reading,
  meaning,
  detail: note,
});

/** Makes the lesson that a learner plays from what its author has written. */
export function lessonFromFile(
  file: StarterLessonFile,
  ref: CourseLessonRef,
  locale: UiLocale,
): CourseLesson {
  const studyItems = file.studyItems.map(({ class: code, ...item }) => ({
    ...item,
    keyFront: item.front,
    partOfSpeech: classOf(code ?? rowOfItem(item.front, file)?.class ?? ''),
  }));
  const keyed = { ...file, studyItems };
  const shown = inCantoneseForm(keyed, getCantoneseContentPreference());
  const { words = [], skins = {}, grammarExamples = [], ...lesson } = turnedContent(shown, locale);
  const { stage, isReview } = ref;
  const { pattern } = lesson;
  const fronts = lesson.studyItems.map(({ front }) => front);
  return {
    ...ref,
    ...lesson,
    skins,
    grammarExamples,
    wordGlossary: words.map(glossaryEntry),
    ...(stage > 0 && { sharedVocab: { reuse: fronts, newCommon: fronts } }),
    ...(stage > 0 && !isReview && pattern && { grammarPoint: { pointId: ref.id, pattern } }),
  };
}
