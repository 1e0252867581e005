import type { LanguageCode } from '../../src/core/language';
import { inCantoneseForm } from '../../src/courses/starter/cantoneseForms';

const CANTONESE = (['hant', 'hans'] as const).flatMap((script) =>
  (['hk', 'gz'] as const).map((dialect) => ({ script, dialect })),
);

/** Lessons as their learners see them: Cantonese stands in two scripts, worded as in Hong Kong or in Guangzhou. */
export const everyForm = <Lesson>(language: LanguageCode, lessons: Lesson[]): Lesson[] =>
  language === 'yue'
    ? CANTONESE.flatMap((form) => lessons.map((lesson) => inCantoneseForm(lesson, form)))
    : lessons;
