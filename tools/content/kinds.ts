import { sectionsOf } from '../../src/courses/academySections';
import { estimatedMinutes } from '../../src/courses/estimatedMinutes';
import { academyCourseFile, academyLessonFile } from '../../src/data/academyFile';
import { bookFile, themeFile } from '../../src/data/wordFile';
import { checkAcademy, countAcademy, spanishEntry } from './academy';
import { kind } from './kind';
import { checkWords, countWords } from './words';

// Every kind of content. To add one:
//
// 1. Write its schema beside src/data/wordFile.ts, from the pieces of src/data/schema.ts.
// 2. Describe it here. `npm run content` then checks its files in every language, and the set-up step of each command
//    makes src/data/outlines/<name>.js from them: `(await academy.fr()).outline` lists the French lessons, and
//    `.lessons['fr-start-01']()` loads one. A language without such files has an empty outline.
//
// To add a lesson, write src/data/<language>/<folder>/<id>.json and list its id in the course's own file.

export const kinds = {
  words: kind({
    folder: 'words',
    files: { book: bookFile },
    lesson: themeFile,
    listed: ({ book }) => book?.themes ?? [],
    about: ({ files }) => files.book,
    entry: ({ title, words }) => ({
      title,
      words: words.map(({ id, word }): [string, string] => [id, word]),
    }),
    check: checkWords,
    count: countWords,
  }),

  academy: kind({
    folder: 'academy',
    files: { course: academyCourseFile },
    lesson: academyLessonFile,
    listed: ({ course }) => sectionsOf(course).flatMap(([, ids]) => ids),
    about: ({ files }) => files.course?.spanish,
    entry: (lesson, { language, files }) => ({
      section: lesson.section,
      title: lesson.title,
      summary: lesson.summary,
      // It goes by the English text, which a lesson no longer has once it is turned.
      minutes: estimatedMinutes(lesson),
      questions: lesson.quiz.length,
      ...(language === 'es' && spanishEntry(lesson, files.course)),
    }),
    check: checkAcademy,
    count: countAcademy,
  }),
};
