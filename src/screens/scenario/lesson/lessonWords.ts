import type { LanguageCode } from '../../../core/language';
import { lessonVocabGlosses, mergeLessonGlosses } from '../../../courses/scenario/glosses';
import type { LoadedPracticalLesson } from '../../../courses/scenario/records';
import { termsToKeepWhole } from '../../../words/lookup/studyLookups';

/** The words of the lesson, with the answers for a tap on them. */
export function lessonWords(language: LanguageCode, lesson: LoadedPracticalLesson | undefined) {
  const glosses = lesson
    ? mergeLessonGlosses(language, lesson.lookups, lessonVocabGlosses(language, lesson))
    : [];
  const terms = new Set(glosses.flatMap(({ lemma, form = lemma }) => [form, lemma]));
  return {
    glosses,
    lookups: glosses.map(({ lemma, form = lemma, ...gloss }) => ({
      ...gloss,
      sourceToken: form,
      lookupTerm: lemma,
    })),
    knownTerms: termsToKeepWhole([...terms], language),
  };
}
