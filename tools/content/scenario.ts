import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { LanguageCode } from '../../src/core/language';
import {
  LESSON_MEASURE,
  type ScenarioCourseFile,
  type ScenarioGateFile,
  type ScenarioLessonFile,
  type ScenarioThemeFile,
} from '../../src/data/scenarioFile';
import { DATA } from './files';
import type { AnyCourse, Complain } from './kind';
import { checkPlaces, isOnePlace, ONE_PLACE, questionFaults } from './questions';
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

function checkMeasure(lesson: ScenarioLessonFile, complain: Complain) {
  const { id, passage } = lesson;
  const { passageLetters, ...counts } = LESSON_MEASURE;
  for (const [field, count] of Object.entries(counts)) {
    const { length = count } = lesson[field as keyof typeof counts] ?? {};
    if (length !== count) complain(id, field, `holds ${length}, not ${count}`);
  }
  const { from, to } = passageLetters;
  const length = passage?.text.length ?? from;
  if (length < from || length > to)
    complain(id, 'passage.text', `has ${length} letters, not ${from} to ${to}`);
}

/** The radio plays the line again in which the word of a question stands, as listed or in its form. */
function checkWordsOfQuestions(lesson: ScenarioLessonFile, complain: Complain) {
  const lines = bodyOf(lesson).map(({ text }) => text.toLowerCase());
  for (const [i, { word }] of lesson.questions.entries()) {
    const { form = word } = lesson.vocabulary.find((entry) => entry.word === word) ?? {};
    const written = [word, form].map((text) => text.toLowerCase());
    if (!lines.some((line) => written.some((text) => line.includes(text))))
      complain(lesson.id, `questions[${i}].word`, `stands in no line as “${word}”`);
  }
}

/** A Spanish lesson is the academy's told as a scene: whoever finishes one has finished the other. */
function checkAcademyTwin({ id, title }: ScenarioLessonFile, complain: Complain) {
  const place = join(DATA, 'es/academy', `${id}.json`);
  if (!existsSync(place)) return complain(id, 'id', 'is not that of an academy lesson');
  const twin = JSON.parse(readFileSync(place, 'utf8')) as { title: typeof title };
  if (twin.title.zh !== title.zh || twin.title.en !== title.en)
    complain(id, 'title', `should be the academy’s, “${twin.title.zh}”`);
}

function checkLesson(lesson: ScenarioLessonFile, language: LanguageCode, complain: Complain) {
  const { id, vocabulary, words, questions, turns, items, passage, variants, tips } = lesson;
  if ([turns, items, passage].filter(Boolean).length !== 1) {
    complain(id, '', 'should have one of turns, items and passage');
  }
  for (const [i, question] of questions.entries()) {
    for (const [field, what] of questionFaults(question)) complain(id, `questions[${i}].${field}`, what);
    if (!vocabulary.some(({ word }) => word === question.word)) {
      complain(id, `questions[${i}].word`, 'is not in the vocabulary');
    }
  }
  if (isOnePlace(questions)) complain(id, 'questions', ONE_PLACE);
  if (!lesson.older) checkMeasure(lesson, complain);
  if (language === 'es') checkAcademyTwin(lesson, complain);
  checkWordsOfQuestions(lesson, complain);
  const own = vocabulary.map(({ word, form = word }) => ({ token: form }));
  // Their words are listed in the sheet of the scene after the lesson.
  const scenes = [...variants.map(({ text }) => text), ...tips.map(({ example }) => example.text)];
  for (const fault of rowFaults(textsOf(lesson), [...words, ...own], language, scenes))
    complain(id, 'words', fault);
}

function checkGate(place: string, { variants }: ScenarioGateFile, complain: Complain) {
  if (variants.length !== 3 || variants.some(({ questions }) => questions.length !== 3))
    complain(place, 'variants', 'should be 3 scenes of 3 questions');
  for (const [v, { questions }] of variants.entries()) {
    for (const [q, question] of questions.entries()) {
      for (const [field, what] of questionFaults(question))
        complain(place, `variants[${v}].questions[${q}].${field}`, what);
    }
  }
}

export function checkScenario(
  { language, files, lessons }: AnyCourse<ScenarioLessonFile>,
  complain: Complain,
) {
  for (const lesson of lessons) checkLesson(lesson, language, complain);
  for (const { folder, gate, ...theme } of scenarioThemes(files)) {
    if (theme.status !== 'published') continue;
    const own = lessons.filter(({ id }) => lessonsOfTheme(theme).includes(id));
    checkPlaces(
      own.flatMap(({ questions }) => questions),
      complain,
      `${folder}/theme`,
    );
    if (gate) checkGate(`${folder}/gate`, gate, complain);
    else complain(`${folder}/theme`, 'status', 'is published without a gate');
  }
}
