import type { SpecialtyCourseFile, SpecialtyLessonFile } from '../../src/data/specialtyFile';
import type { AnyCourse, Complain } from './kind';
import { checkPlaces, questionFaults } from './questions';
import { isOneWord, rowFaults } from './rows';

type Files = Readonly<Record<string, unknown>>;

/** The courses by their kind, which is the folder that they stand in. */
export const specialtyCourses = (files: Files): [kind: string, course: SpecialtyCourseFile][] =>
  Object.entries(files).flatMap(([place, file]) =>
    place.endsWith('/course') ? [[place.slice(0, -'/course'.length), file as SpecialtyCourseFile]] : [],
  );

const lessonsOf = ({ units }: SpecialtyCourseFile) => units.flatMap(({ lessons }) => lessons);

export const listedSpecialty = (files: Files) =>
  specialtyCourses(files).flatMap(([, course]) => lessonsOf(course));

/** Which course a lesson belongs to, and its number there. */
export function placeInSpecialty(id: string, files: Files): { kind: string; number: number } {
  for (const [kind, course] of specialtyCourses(files)) {
    const number = lessonsOf(course).indexOf(id) + 1;
    if (number > 0) return { kind, number };
  }
  return { kind: '', number: 0 };
}

export function checkSpecialty({ language, lessons }: AnyCourse<SpecialtyLessonFile>, complain: Complain) {
  for (const { id, examples, quiz, drills = [] } of lessons) {
    for (const [i, question] of [quiz, ...drills].entries()) {
      const place = i === 0 ? 'quiz' : `drills[${i - 1}]`;
      for (const [field, what] of questionFaults(question)) complain(id, `${place}.${field}`, what);
    }
    for (const [i, { text, words, cantonese }] of examples.entries()) {
      if (!words && isOneWord(text, language)) continue;
      const texts = [text, ...(cantonese?.gz ? [cantonese.gz.hant] : [])];
      for (const fault of rowFaults(texts, words ?? [], language))
        complain(id, `examples[${i}].words`, fault);
    }
  }
  checkPlaces(
    lessons.map(({ quiz }) => quiz),
    complain,
  );
}

export const countSpecialty = ({ files }: { files: Files }): string =>
  `specialty ${specialtyCourses(files)
    .map(([kind, course]) => `${kind} ${lessonsOf(course).length}`)
    .join(', ')}`;
