import { activeVariant } from '../core/edition';
import { getLearningLanguage } from '../core/learningLanguage';
import { englishTexts } from '../data/outlines/englishTexts';
import { addCourseContent } from './courseTexts';

/** Adds the English of Chinese course texts. */
export const addEnglish = (english: Readonly<Record<string, unknown>>): void =>
  addCourseContent(Object.entries(english).map(([zh, en]) => ({ zh, en })));

let isAsked = false;

/**
 * Fetches the English of all texts of the courses. Only a server that tells them in Chinese makes a client need it:
 * what is built in brings its own. After a failure the next text asks again.
 */
export function fetchEnglish(): void {
  // Never on the server, which has no edition.
  if (isAsked || !activeVariant()) return;
  isAsked = true;
  englishTexts[getLearningLanguage()]().then(
    ({ english, taught }) => {
      addCourseContent(taught);
      addEnglish(english);
    },
    () => {
      isAsked = false;
    },
  );
}
