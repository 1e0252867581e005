import { activeVariant } from '../core/edition';
import { getLearningLanguage } from '../core/learningLanguage';
import { englishTexts } from '../data/outlines/englishTexts';
import { addCourseContent } from './courseTexts';

/** Adds the English of Chinese course texts. */
export const addEnglish = (english: Readonly<Record<string, unknown>>): void =>
  addCourseContent(Object.entries(english).map(([zh, en]) => ({ zh, en })));

async function addAll(): Promise<void> {
  const { english, taught, courses } = await englishTexts[getLearningLanguage()]();
  const read: unknown[] = [taught];
  for (const course of courses) {
    const { lessons, files } = await course();
    for (const load of [...Object.values(lessons), ...Object.values(files)]) {
      // The page can answer between two files.
      await new Promise((next) => setTimeout(next));
      read.push((await load()).default);
    }
  }
  addCourseContent(read);
  addEnglish(english);
}

let isAsked = false;

/**
 * Fetches the English of all texts of the courses. Only a server that tells them in Chinese makes a client need it:
 * what is built in brings its own. After a failure the next text asks again.
 */
export function fetchEnglish(): void {
  // Never on the server, which has no edition.
  if (isAsked || !activeVariant()) return;
  isAsked = true;
  addAll().catch(() => {
    isAsked = false;
  });
}
