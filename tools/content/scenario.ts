import type {
  ScenarioCourseFile,
  ScenarioGateFile,
  ScenarioLessonFile,
  ScenarioThemeFile,
} from '../../src/data/scenarioFile';
import type { AnyCourse, Complain } from './kind';
import { checkPlaces, questionFaults } from './questions';
import { rowFaults } from './rows';

type Files = Readonly<Record<string, unknown>>;

export interface ScenarioTheme extends ScenarioThemeFile {
  folder: string;
  gate?: ScenarioGateFile;
}

/** The themes in course order, each with the test that closes it. */
export function scenarioThemes(files: Files): ScenarioTheme[] {
  const { themes = [] } = (files.course ?? {}) as Partial<ScenarioCourseFile>;
  return themes.flatMap((folder) => {
    const theme = files[`${folder}/theme`] as ScenarioThemeFile | undefined;
    return theme ? [{ ...theme, folder, gate: files[`${folder}/gate`] as ScenarioGateFile | undefined }] : [];
  });
}

export const lessonsOfTheme = ({ stages = [], lessons = [] }: ScenarioThemeFile): string[] => [
  ...stages.flatMap((stage) => stage.lessons),
  ...lessons,
];

/** What the learner reads or hears in a lesson, apart from its words. */
export const bodyOf = ({ turns, items, passage }: ScenarioLessonFile) =>
  turns ?? items ?? (passage ? [passage] : []);

export const kindOf = ({
  turns,
  items,
}: ScenarioLessonFile): 'dialogue' | 'practicalText' | 'shortReading' =>
  turns ? 'dialogue' : items ? 'practicalText' : 'shortReading';

function textsOf(lesson: ScenarioLessonFile): string[] {
  const casual = (lesson.turns ?? []).flatMap((turn) => turn.casual ?? []);
  const inGuangzhou = [...bodyOf(lesson), ...lesson.expressions].flatMap(
    ({ cantonese }) => cantonese?.gz?.hant ?? [],
  );
  return [
    ...bodyOf(lesson).map(({ text }) => text),
    ...casual,
    ...lesson.expressions.map(({ text }) => text),
    ...inGuangzhou,
  ];
}

export function checkScenario(
  { language, files, lessons }: AnyCourse<ScenarioLessonFile>,
  complain: Complain,
) {
  for (const lesson of lessons) {
    const { id, vocabulary, words, questions, turns, items, passage } = lesson;
    if ([turns, items, passage].filter(Boolean).length !== 1) {
      complain(id, '', 'should have one of turns, items and passage');
    }
    for (const [i, question] of questions.entries()) {
      for (const [field, what] of questionFaults(question)) complain(id, `questions[${i}].${field}`, what);
      if (!vocabulary.some(({ word }) => word === question.word)) {
        complain(id, `questions[${i}].word`, 'is not in the vocabulary');
      }
    }
    const own = vocabulary.map(({ word, form = word }) => ({ token: form }));
    for (const fault of rowFaults(textsOf(lesson), [...words, ...own], language))
      complain(id, 'words', fault);
  }
  for (const { folder, status, gate, stages, lessons: listed } of scenarioThemes(files)) {
    if (status !== 'published') continue;
    const own = lessons.filter(({ id }) => lessonsOfTheme({ status, stages, lessons: listed }).includes(id));
    checkPlaces(
      own.flatMap(({ questions }) => questions),
      complain,
      `${folder}/theme`,
    );
    if (!gate) complain(`${folder}/theme`, 'status', 'is published without a gate');
    for (const [v, { questions }] of (gate?.variants ?? []).entries()) {
      for (const [q, question] of questions.entries()) {
        for (const [field, what] of questionFaults(question)) {
          complain(`${folder}/gate`, `variants[${v}].questions[${q}].${field}`, what);
        }
      }
    }
  }
}
