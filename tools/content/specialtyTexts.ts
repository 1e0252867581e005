import type { Bilingual } from '../../src/data/schema';
import type { SpecialtyLessonFile } from '../../src/data/specialtyFile';

export interface SpecialtyTexts {
  summary: Bilingual;
  rule: Bilingual;
  /** Examples, their meanings and the tips. */
  others: string[];
}

/** Under which texts a lesson is found, by its id. */
export const specialtyTexts = (lessons: readonly SpecialtyLessonFile[]): Record<string, SpecialtyTexts> =>
  Object.fromEntries(
    lessons.map(({ id, summary, rule, examples, tips }) => [
      id,
      {
        summary,
        rule,
        others: [
          ...examples.flatMap(({ text, meaning }) => [text, meaning.zh, meaning.en]),
          ...tips.flatMap(({ zh, en }) => [zh, en]),
        ],
      },
    ]),
  );
