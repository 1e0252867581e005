import type { AcademyCourseFile, AcademyLessonFile } from '../../src/data/academyFile';
import type { Complain } from './kind';

export const sectionsOf = (course: AcademyCourseFile = {}) => Object.entries(course) as [string, string[]][];

function checkLesson(lesson: AcademyLessonFile, complain: (at: string, what: string) => void): void {
  for (const [i, { options, answer }] of lesson.quiz.entries()) {
    if (!options[answer]) complain(`quiz[${i}].answer`, 'names no option');
    const texts = options.map((option) => JSON.stringify(option));
    if (new Set(texts).size < texts.length) complain(`quiz[${i}].options`, 'hold one twice');
  }
  const { coaching, examples } = lesson;
  if (coaching && !examples[coaching.focusExample]) complain('coaching.focusExample', 'names no example');
}

/** Whoever always taps the same place must not pass. */
function checkPlaces(lessons: AcademyLessonFile[], complain: Complain): void {
  const answers = lessons.flatMap(({ quiz }) => quiz.map(({ answer }) => answer));
  for (const place of new Set(answers)) {
    const count = answers.filter((answer) => answer === place).length;
    if (answers.length > 9 && count > answers.length / 2) {
      complain('course', '', `${count} of ${answers.length} right options stand at place ${place}`);
    }
  }
}

interface AcademyCourse {
  files: { course?: AcademyCourseFile };
  lessons: AcademyLessonFile[];
}

export function checkAcademy({ files, lessons }: AcademyCourse, complain: Complain): void {
  const sectionOf = new Map(sectionsOf(files.course).flatMap(([name, ids]) => ids.map((id) => [id, name])));
  for (const lesson of lessons) {
    checkLesson(lesson, (at, what) => complain(lesson.id, at, what));
    const listed = sectionOf.get(lesson.id);
    if (listed !== lesson.section)
      complain(lesson.id, 'section', `should be "${listed}", where it is listed`);
  }
  checkPlaces(lessons, complain);
}

export const countAcademy = ({ files }: AcademyCourse): string =>
  `academy ${sectionsOf(files.course)
    .map(([name, ids]) => `${name} ${ids.length}`)
    .join(', ')}`;
