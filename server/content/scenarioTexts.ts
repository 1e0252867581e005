import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { LanguageCode } from '../../src/core/language';
import type { ScenarioGateFile, ScenarioLessonFile } from '../../src/data/scenarioFile';

const textOf = (one: { text: string }) => one.text;

function textsOfLesson({
  vocabulary,
  expressions,
  turns = [],
  items = [],
  passage,
  variants,
  tips,
}: ScenarioLessonFile): string[] {
  return [
    ...vocabulary.flatMap(({ word, example }) => [word, example.text]),
    ...[...expressions, ...turns, ...items, ...(passage ? [passage] : []), ...variants].map(textOf),
    ...turns.flatMap(({ casual }) => casual ?? []),
    ...tips.map(({ example }) => example.text),
  ];
}

/** The options are sentences of the learning language, each with a speaker button. */
function textsOfGate({ variants, production }: ScenarioGateFile): string[] {
  const options = variants.flatMap(({ questions }) => questions.flatMap((question) => question.options));
  return [
    ...options.flatMap((option) =>
      typeof option === 'string' ? option : 'text' in option ? option.text : [],
    ),
    production.text,
  ];
}

/** Lessons and gates stand in the folder of their theme. */
function filesOf<File>(language: LanguageCode, isWanted: (name: string) => boolean): File[] {
  const folder = new URL(`../../src/data/${language}/scenario/`, import.meta.url);
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((name) => name.replaceAll('\\', '/'))
    .filter((name) => /\/.+\.json$/.test(name) && isWanted(name))
    .map((name) => JSON.parse(readFileSync(new URL(name, folder), 'utf8')) as File);
}

export const scenarioLessons = (language: LanguageCode): ScenarioLessonFile[] =>
  filesOf(language, (name) => !/(?:theme|gate)\.json$/.test(name));

/** Everything in the scenarios that has a speaker button. */
export const scenarioTexts = (language: LanguageCode): string[] => [
  ...scenarioLessons(language).flatMap(textsOfLesson),
  ...filesOf<ScenarioGateFile>(language, (name) => name.endsWith('gate.json')).flatMap(textsOfGate),
];
