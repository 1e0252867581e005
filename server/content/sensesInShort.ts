import type { DailyPlanWord } from '../../src/core/records/study';
import type { PlanWordClass } from '../../src/core/records/word';

/** What lists tell of a word's senses: each with its first example. */
export const sensesInShort = (senses: PlanWordClass[] = []): NonNullable<DailyPlanWord['classes']> =>
  senses.map(({ classInfo, translation, examples: [example] = [] }) => ({
    className: classInfo?.classNameCn || classInfo?.classNameEn,
    translation,
    example: example?.sentence,
    exampleCn: example?.translationCn ?? example?.translationEn,
  }));
