import type { GrammarCourseFile, GrammarPointFile } from '../../src/data/grammarFile';
import type { AnyCourse, Complain } from './kind';
import { checkPlaces, questionFaults } from './questions';
import { rowFaults } from './rows';

/** Every point that a learner can meet, in course order. */
export const pointsOf = ({ units = [], blocks = [], library = [] }: Partial<GrammarCourseFile> = {}) => [
  ...new Set([
    ...blocks.flatMap(({ points }) => points),
    ...units.flatMap(({ points = [] }) => points),
    ...library.flatMap(({ topics }) => topics.flatMap(({ points }) => points)),
  ]),
];

export function checkGrammar({ language, lessons }: AnyCourse<GrammarPointFile>, complain: Complain): void {
  for (const { id, examples, scene, words, quiz } of lessons) {
    for (const [i, question] of quiz.entries()) {
      for (const [field, what] of questionFaults(question)) complain(id, `quiz[${i}].${field}`, what);
    }
    if (quiz.length !== 2) complain(id, 'quiz', 'should hold two questions');
    for (const [i, { text, highlight }] of examples.entries()) {
      if (highlight && !text.includes(highlight))
        complain(id, `examples[${i}].highlight`, 'stands not in it');
    }
    const texts = [
      ...examples.map(({ text }) => text),
      ...(scene?.dialogue ?? []).map(({ target }) => target),
    ];
    for (const fault of rowFaults(texts, words, language)) complain(id, 'words', fault);
  }
  checkPlaces(
    lessons.flatMap(({ quiz }) => quiz),
    complain,
  );
}
