import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { LanguageCode } from '../../src/core/language';
import type { SpecialtyLessonFile } from '../../src/data/specialtyFile';
import type { ThaiPilotFile } from '../../src/data/thaiPilotFile';
import { readData } from './readData';

function practiceTexts(language: LanguageCode): string[] {
  const { conversationUnits = [] } = readData<ThaiPilotFile>(language, 'specialty/pilot') ?? {};
  return conversationUnits.flatMap(({ lines }) => lines.map(({ text }) => text));
}

/** Every example of the short courses on one skill, and the conversations of the Thai practice: each can be heard. */
export function specialtyTexts(language: LanguageCode): string[] {
  const folder = new URL(`../../src/data/${language}/specialty/`, import.meta.url);
  if (!existsSync(folder)) return [];
  // Lessons stand in the folder of their course.
  const lessons = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(
    (name) => /[\\/].+\.json$/.test(name) && !name.endsWith('course.json'),
  );
  const examples = lessons.flatMap((name) => {
    const lesson = JSON.parse(readFileSync(new URL(name, folder), 'utf8')) as SpecialtyLessonFile;
    return lesson.examples.map(({ text }) => text);
  });
  return [...examples, ...practiceTexts(language)];
}
