/*
 * Checks the specialty courses of one language and reports faults through a callback, so that one
 * run can show many of them. checkSpecialty is the entry: it looks at the course files first, then
 * at the form of each lesson, then at questions and word rows. To learn which course a lesson
 * belongs to, placeInSpecialty searches the lists of ids in the course files. The other exports
 * list or count those ids from the same files.
 */
import {
  isSoundSystemKind,
  isSpecialtyKind,
  type SpecialtyKind,
  specialtyLanguage,
} from '../../src/courses/specialty/kinds';
import type { SpecialtyCourseFile, SpecialtyLessonFile } from '../../src/data/specialtyFile';
import type { AnyCourse, Complain } from './kind';
import { checkPlaces, questionFaults } from './questions';
import { isOneWord, rowFaults } from './rows';
import { checkThaiPilot } from './thaiPilot';

type Files = Readonly<Record<string, unknown>>;

/** The courses by their kind, which is the folder that they stand in. */
export const specialtyCourses = (files: Files): [kind: string, course: SpecialtyCourseFile][] =>
  Object.entries(files).flatMap(([place, file]) =>
    place.endsWith('/course') ? [[place.slice(0, -'/course'.length), file as SpecialtyCourseFile]] : [],
  );

/**
 * The order of units, and of lessons within them, must be kept, since placeInSpecialty counts a
 * lesson's number from it.
 */
const lessonsOf = ({ units }: SpecialtyCourseFile) => units.flatMap(({ lessons }) => lessons);

export const listedSpecialty = (files: Files) =>
  specialtyCourses(files).flatMap(([, course]) => lessonsOf(course));

/** Which course a lesson belongs to, and its number there. */
export function placeInSpecialty(id: string, files: Files): { kind: string; number: number } {
  for (const [kind, course] of specialtyCourses(files)) {
    // indexOf answers -1 for an id that is not listed, so adding 1 gives 0 for not found and 1 for
    // the first lesson.
    const number = lessonsOf(course).indexOf(id) + 1;
    if (number > 0) return { kind, number };
  }
  // An id in no course gets an empty kind and 0 rather than an error, so callers must expect both.
  return { kind: '', number: 0 };
}

/** The units of the two Korean courses: ten with three lessons, then five with four. */
const KOREAN_UNITS: Partial<Record<SpecialtyKind, string>> = {
  soundChange: `foundation assimilation special fluency boundaries listening-output liquid-advanced ending-speech
    scene-listening final-speaking cluster-clinic sino-place ending-drills authentic-listening mastery-lab`,
  honorific: `register subject humble practice sentence-writing sensitive-practice daily-services workplace-advanced
    relationship-nuance final-mission campus travel-service leadership family-events mastery`,
};

/** A lesson is known by its number, also where pictures and tools lead to it. */
function checkKoreanPlaces(kind: SpecialtyKind, { units }: SpecialtyCourseFile, complain: Complain): void {
  const names = KOREAN_UNITS[kind]?.split(/\s+/) ?? [];
  for (const { id, lessons } of units) {
    for (const lesson of lessons) {
      // The last two characters of the id must be the number through the whole course, not within
      // the unit.
      const number = Number(lesson.slice(-2));
      // Lessons up to 30 go by threes and later ones by fours, less 1 for the index: lesson 7
      // gives ceil(2.33) - 1 = 2, humble in honorific; lesson 35 gives ceil(11.25) - 1 = 11,
      // travel-service.
      const place = Math.ceil(number <= 30 ? number / 3 : 10 + (number - 30) / 4) - 1;
      if (!id.endsWith(`-${names[place]}`)) complain(`${kind}/course`, lesson, `does not belong to ${id}`);
    }
  }
}

function checkCourses({ language, files }: AnyCourse<SpecialtyLessonFile>, complain: Complain): void {
  for (const [kind, course] of specialtyCourses(files)) {
    // The kind is tested first because a folder name is any string until isSpecialtyKind has
    // narrowed it for specialtyLanguage.
    if (!isSpecialtyKind(kind) || specialtyLanguage(kind) !== language) {
      complain(`${kind}/course`, '', 'is no course of this language');
    } else if (language === 'kr') checkKoreanPlaces(kind, course, complain);
  }
}

/** 音变 hides how an example sounds until it was heard; the rule above it must not tell. */
function checkHiddenReadings({ id, rule, examples }: SpecialtyLessonFile, complain: Complain): void {
  for (const [i, { text, reading = '' }] of examples.entries()) {
    // Square brackets are dropped before the search, so [궁물] is looked for as 궁물. A text that
    // begins with its own sound already shows it, so that example is let through.
    const sound = reading.replace(/[[\]]/g, '');
    if (sound && !text.startsWith(sound) && rule.zh.includes(sound))
      complain(id, `examples[${i}].reading`, 'stands in the rule');
  }
}

/** What the screens show in one language and not in another. */
function checkForm(lesson: SpecialtyLessonFile, { language, files }: AnyCourse<unknown>, complain: Complain) {
  const { id, examples, guide, pitfall } = lesson;
  const { kind } = placeInSpecialty(id, files);
  const isSound = isSoundSystemKind(kind);
  if (kind === 'soundChange') checkHiddenReadings(lesson, complain);
  if (!pitfall) complain(id, 'pitfall', 'is missing');
  if (language === 'kr' && !guide) complain(id, 'guide', 'is missing');
  for (const [i, example] of examples.entries()) {
    if (isSound && !example.reading) complain(id, `examples[${i}].reading`, 'is missing');
    if (language === 'yue' && !example.cantonese) complain(id, `examples[${i}].cantonese`, 'is missing');
  }
}

export function checkSpecialty(course: AnyCourse<SpecialtyLessonFile>, complain: Complain): void {
  const { language, lessons } = course;
  checkCourses(course, complain);
  checkThaiPilot(course, complain);
  for (const lesson of lessons) checkForm(lesson, course, complain);
  for (const { id, examples, quiz, drills = [] } of lessons) {
    for (const [i, question] of [quiz, ...drills].entries()) {
      // The quiz sits at index 0, so drills are one behind: index 1 is reported as drills[0].
      const place = i === 0 ? 'quiz' : `drills[${i - 1}]`;
      for (const [field, what] of questionFaults(question)) complain(id, `${place}.${field}`, what);
    }
    for (const [i, { text, words, cantonese }] of examples.entries()) {
      // A single word may go without rows; any longer text without them is checked against an
      // empty list.
      if (!words && isOneWord(text, language)) continue;
      // Where cantonese.gz is given, its hant text is held against the same rows as the example's
      // own text.
      const texts = [text, ...(cantonese?.gz ? [cantonese.gz.hant] : [])];
      for (const fault of rowFaults(texts, words ?? [], language))
        complain(id, `examples[${i}].words`, fault);
    }
  }
  // Only the main quizzes go into this check across lessons; drills are left out.
  checkPlaces(
    lessons.map(({ quiz }) => quiz),
    complain,
  );
}

export const countSpecialty = ({ files }: { files: Files }): string =>
  `specialty ${specialtyCourses(files)
    .map(([kind, course]) => `${kind} ${lessonsOf(course).length}`)
    .join(', ')}`;
