import type { ExamPaperFile, ExamPointsFile, ExamTargetFile } from '../../src/data/examFile';
import type { AnyCourse, Complain } from './kind';
import { checkPlaces, questionFaults } from './questions';

type Files = Readonly<Record<string, unknown>>;

export const examTargets = (files: Files): [target: string, file: ExamTargetFile][] =>
  Object.entries(files).flatMap(([place, file]) =>
    place.endsWith('/target') ? [[place.slice(0, -'/target'.length), file as ExamTargetFile]] : [],
  );

export const papersOf = ({ papers, mockSets = [] }: ExamTargetFile) => [...papers, ...mockSets];

const pointsIn = (files: Files): Set<string> =>
  new Set(
    Object.entries(files).flatMap(([place, file]) =>
      place.endsWith('/points') ? (file as ExamPointsFile).points.map(({ id }) => id) : [],
    ),
  );

export function checkExam({ files, lessons: papers }: AnyCourse<ExamPaperFile>, complain: Complain): void {
  const points = pointsIn(files);
  const taken = new Set<string>();
  for (const { id: paper, passages = {}, sections, variations = [] } of papers) {
    const questions = sections.flatMap((section) => section.questions);
    const ids = new Set(questions.map(({ id }) => id));
    for (const question of [...questions, ...variations]) {
      const { id, passage, options, answer, words = [], script = [], varies } = question;
      const tell = (at: string, what: string) => complain(paper, `${id} ${at}`.trim(), what);
      if (taken.has(id)) tell('', 'is taken by another question');
      taken.add(id);
      if (passage && !Object.hasOwn(passages, passage)) tell('passage', 'does not exist');
      if (options && answer === undefined) tell('answer', 'is missing');
      if (options && answer !== undefined) {
        for (const [field, what] of questionFaults({ options, answer })) tell(field, what);
      }
      for (const point of question.points) if (!points.has(point)) tell('points', `${point} does not exist`);
      if (options && question.points.length === 0) tell('points', 'should name one');
      if (varies && !ids.has(varies)) tell('varies', 'names no question of this paper');
      const texts = JSON.stringify([passage && passages[passage], options, script, question.prompt]);
      for (const { token } of words)
        if (!texts.includes(token)) tell('words', `“${token}” stands in no text`);
    }
    checkPlaces(
      questions.flatMap(({ options, answer }) =>
        options && answer !== undefined ? { options, answer } : [],
      ),
      complain,
      paper,
    );
  }
}
