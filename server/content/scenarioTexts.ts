import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { LanguageCode } from '../../src/core/language';
import type { ScenarioLessonFile } from '../../src/data/scenarioFile';

/** The lines of every scenario lesson, which the radio plays, with its words and their examples. */
export function scenarioTexts(language: LanguageCode): string[] {
  const folder = new URL(`../../src/data/${language}/scenario/`, import.meta.url);
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => /[\\/][^\\/]+\.json$/.test(name) && !/\b(theme|gate|next)\.json$/.test(name))
    .flatMap((name) => {
      const lesson = JSON.parse(readFileSync(new URL(name, folder), 'utf8')) as ScenarioLessonFile;
      const { turns = [], items = [], passage, vocabulary } = lesson;
      return [
        ...[...turns, ...items, ...(passage ? [passage] : [])].map(({ text }) => text),
        ...vocabulary.flatMap(({ word, example }) => [word, example.text]),
      ];
    });
}
