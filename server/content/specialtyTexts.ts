import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { LanguageCode } from '../../src/core/language';
import type { SpecialtyLessonFile } from '../../src/data/specialtyFile';

/** Every example of the short courses on one skill: each has a speaker button. */
export function specialtyTexts(language: LanguageCode): string[] {
  const folder = new URL(`../../src/data/${language}/specialty/`, import.meta.url);
  if (!existsSync(folder)) return [];
  return (
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      // Lessons stand in the folder of their course.
      .filter((name) => /[\\/].+\.json$/.test(name) && !name.endsWith('course.json'))
      .flatMap((name) => {
        const { examples } = JSON.parse(readFileSync(new URL(name, folder), 'utf8')) as SpecialtyLessonFile;
        return examples.map(({ text }) => text);
      })
  );
}
