import { type InferOutput, optional, record, strictObject, union } from 'valibot';
import { bilingual, list, matching, number, oneOf, text } from './schema';
import { exampleWord } from './sentence';

const id = matching(/^[a-z0-9]+(-[a-z0-9]+)*$/, 'small letters and digits, its words joined by "-"');

/** In the learning language; Cantonese in both scripts. */
const foreign = union([text, strictObject({ hant: text, hans: text })]);

const question = strictObject({
  /** Answers are stored under it: never change or remove one. */
  id,
  /** The name of a passage. */
  passage: optional(text),
  /** Makes it a question to listen to. */
  script: optional(
    list(
      strictObject({
        voice: oneOf('woman', 'man'),
        text,
      }),
      1,
    ),
  ),
  prompt: bilingual,
  /** Missing where the learner writes. */
  options: optional(list(union([foreign, bilingual]), 2)),
  /** The place of the right option, counted from 0. */
  answer: optional(number),
  /** For what the learner writes: a good answer, by which they judge their own. */
  modelAnswer: optional(text),
  explanation: bilingual,
  /** Why another option is wrong, by its letter. */
  distractors: optional(record(matching(/^[A-F]$/, 'the letter of an option'), bilingual)),
  /** What decides the answer, and what lies above the level. */
  words: optional(list(exampleWord)),
  /** The first one is what the question is mainly about. */
  points: list(text),
  /** The question of the same paper that this one varies. It then stands in `variations`. */
  varies: optional(text),
});

/** src/data/<language>/exam/<target>/<id>.json: a paper or a mock exam. */
export const examPaperFile = strictObject({
  id,
  year: number,
  session: optional(text),
  contentKind: optional(oneOf('full_mock', 'skill_drill', 'section_test')),
  durationMinutes: number,
  title: bilingual,
  /** For a mock exam: the paper that it belongs to. */
  paper: optional(id),
  passages: optional(record(text, foreign)),
  sections: list(
    strictObject({
      id,
      skill: oneOf('language', 'vocabulary', 'grammar', 'listening', 'reading', 'writing'),
      title: bilingual,
      questions: list(question, 1),
    }),
    1,
  ),
  variations: optional(list(question, 1)),
});

/** src/data/<language>/exam/<target>/target.json: what learners see, in the order in which it is sent. */
export const examTargetFile = strictObject({ papers: list(text), mockSets: optional(list(text)) });

const point = strictObject({
  /** Progress is stored under it: never change one. */
  id,
  group: text,
  category: oneOf('grammar', 'vocabulary', 'pronunciation', 'reading', 'listening', 'test_skill'),
  name: bilingual,
  explanation: bilingual,
  formation: optional(text),
  usage: optional(list(bilingual, 1)),
  examples: list(strictObject({ text: foreign, meaning: bilingual }), 1),
  /** What goes wrong, not what is right: they stand behind a cross. */
  mistakes: optional(list(bilingual, 1)),
  tip: optional(bilingual),
});

/** src/data/<language>/exam/<target>/points.json: the map of what an exam asks for. */
export const examPointsFile = strictObject({
  groups: list(strictObject({ id: text, title: bilingual }), 1),
  points: list(point, 1),
});

export type ExamQuestionFile = InferOutput<typeof question>;
export type ExamPaperFile = InferOutput<typeof examPaperFile>;
export type ExamTargetFile = InferOutput<typeof examTargetFile>;
export type ExamPointsFile = InferOutput<typeof examPointsFile>;
