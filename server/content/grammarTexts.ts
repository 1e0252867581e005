import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { LanguageCode } from '../../src/core/language';
import { audioTextsOf } from '../../src/courses/grammar/pointRows';
import type { GrammarPointFile } from '../../src/data/grammarFile';

/** Every text of the grammar course that its learner can hear. */
export function grammarTexts(language: LanguageCode): string[] {
  const folder = new URL(`../../src/data/${language}/grammar/`, import.meta.url);
  if (!existsSync(folder)) return [];
  return readdirSync(folder)
    .filter((name) => name.endsWith('.json') && name !== 'course.json')
    .flatMap((name) =>
      audioTextsOf(JSON.parse(readFileSync(new URL(name, folder), 'utf8')) as GrammarPointFile),
    );
}
