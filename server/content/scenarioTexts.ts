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

/** Everything in the scenarios that has a speaker button. */
export function scenarioTexts(language: LanguageCode): string[] {
  const folder = new URL(`../../src/data/${language}/scenario/`, import.meta.url);
  if (!existsSync(folder)) return [];
  return (
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      // Lessons and gates stand in the folder of their theme.
      .filter((name) => /[\\/].+\.json$/.test(name) && !name.endsWith('theme.json'))
      .flatMap((name) => {
        const file = JSON.parse(readFileSync(new URL(name.replaceAll('\\', '/'), folder), 'utf8'));
        return name.endsWith('gate.json') ? textsOfGate(file) : textsOfLesson(file);
      })
  );
}
