import { sectionsOf } from '../../src/courses/academySections';
import type { AcademyCourseFile, AcademyLessonFile } from '../../src/data/academyFile';
import { checkGaps, type Wanted } from './gaps';
import type { Complain } from './kind';
import { checkPlaces, isOnePlace, ONE_PLACE, questionFaults } from './questions';

/** Where a Spanish lesson stands, and under which name its completion is kept. */
export function spanishEntry(
  { id, section, level }: Pick<AcademyLessonFile, 'id' | 'section' | 'level'>,
  course?: AcademyCourseFile,
) {
  const stages = course?.spanish?.scenarioThemes.flatMap((theme) =>
    theme.stages.map((stage) => ({ themeID: theme.id, stageID: stage.id, lessons: stage.lessons })),
  );
  const { themeID, stageID } = stages?.find(({ lessons }) => lessons.includes(id)) ?? {};
  const scopes: Record<string, string> = { grammar: 'grammar-points', scenario: `scenario:${themeID}` };
  return {
    level,
    themeID,
    stageID,
    progressScope: scopes[section] ?? `specialty:${section}`,
    progressKey: id,
  };
}

const bare = (line: unknown) =>
  String(line)
    .replace(/[.!?¡¿\s]+/g, ' ')
    .trim();

export const wantedOfAcademy: readonly Wanted<AcademyLessonFile>[] = [
  {
    field: 'quiz',
    fault: 'has an example of the lesson as its answer, word for word',
    isThere: ({ quiz, examples }) => {
      // A lesson about sounds has to ask for its words again, not for a sentence.
      const known = new Set(
        examples.map(({ sentence }) => bare(sentence)).filter((line) => line.includes(' ')),
      );
      return !quiz.some(({ options, answer }) => known.has(bare(options[answer])));
    },
  },
];

function checkLesson(lesson: AcademyLessonFile, complain: (at: string, what: string) => void): void {
  for (const [i, question] of lesson.quiz.entries()) {
    for (const [field, what] of questionFaults(question)) complain(`quiz[${i}].${field}`, what);
  }
  if (isOnePlace(lesson.quiz)) complain('quiz', ONE_PLACE);
  const { coaching, examples } = lesson;
  if (coaching && !examples[coaching.focusExample]) complain('coaching.focusExample', 'names no example');
}

interface AcademyCourse {
  language: string;
  files: { course?: AcademyCourseFile };
  lessons: AcademyLessonFile[];
}

export function checkAcademy({ language, files, lessons }: AcademyCourse, complain: Complain): void {
  if (language === 'es' && !files.course?.spanish) complain('course', 'spanish', 'is missing');
  checkGaps(lessons, wantedOfAcademy, complain);
  const sectionOf = new Map(sectionsOf(files.course).flatMap(([name, ids]) => ids.map((id) => [id, name])));
  for (const lesson of lessons) {
    checkLesson(lesson, (at, what) => complain(lesson.id, at, what));
    const listed = sectionOf.get(lesson.id);
    if (language === 'es' && !lesson.level) complain(lesson.id, 'level', 'is missing');
    if (listed && listed !== lesson.section)
      complain(lesson.id, 'section', `should be "${listed}", where it is listed`);
  }
  checkPlaces(
    lessons.flatMap(({ quiz }) => quiz),
    complain,
  );
}

export const countAcademy = ({ files }: AcademyCourse): string =>
  `academy ${sectionsOf(files.course)
    .map(([name, ids]) => `${name} ${ids.length}`)
    .join(', ')}`;
