import { rowOfItem } from '../../src/courses/starter/rowOfItem';
import type { StarterCourseFile, StarterLessonFile } from '../../src/data/starterFile';
import { earlyClaims } from './claims';
import { checkGaps, type Wanted } from './gaps';
import type { AnyCourse, Complain } from './kind';
import { isOnePlace, ONE_PLACE, questionFaults } from './questions';
import { rowFaults } from './rows';

interface Place {
  stage: number;
  /** The number in its stage, from 1. */
  index: number;
  unit: number;
}

/** Where each lesson stands in the course. */
export function starterPlaces({ units }: StarterCourseFile): Map<string, Place> {
  const places = new Map<string, Place>();
  const counts = new Map<number, number>();
  for (const { stage, unit, lessons } of units) {
    for (const id of lessons) {
      const index = (counts.get(stage) ?? 0) + 1;
      counts.set(stage, index);
      places.set(id, { stage, index, unit });
    }
  }
  return places;
}

const isConversation = ({ skins }: StarterLessonFile) => skins !== undefined;

export const wantedOfStarter: readonly Wanted<StarterLessonFile>[] = [
  { field: 'coach' },
  {
    field: 'studyItems.class',
    isWanted: isConversation,
    isThere: (lesson) =>
      lesson.studyItems.every((item) => item.class ?? rowOfItem(item.front, lesson)?.class),
  },
  {
    field: 'studyItems.example',
    isWanted: isConversation,
    isThere: ({ studyItems }) => studyItems.every(({ example }) => example),
  },
];

export function checkStarter({ language, lessons }: AnyCourse<StarterLessonFile>, complain: Complain): void {
  checkGaps(lessons, wantedOfStarter, complain);
  const taught = lessons.map((lesson) => ({
    words: lesson.studyItems.flatMap(({ front }) => front.split(' · ')),
    content: lesson,
  }));
  for (const [i, what] of earlyClaims(taught, language)) complain(lessons[i]?.id ?? '', '', what);
  for (const lesson of lessons) {
    const { id, studyItems, grammarExamples = [], skins = {}, words = [], questions = [] } = lesson;
    const fronts = studyItems.map(({ front }) => front);
    if (new Set(fronts).size < fronts.length) complain(id, 'studyItems', 'two have the same front');
    for (const { front, detail, shapes } of studyItems) {
      if (!detail === !shapes) complain(id, `studyItems ${front}`, 'should have either a detail or shapes');
      if (shapes && shapes.length !== front.split(' · ').length) {
        complain(id, `studyItems ${front}`, 'should have a shape for each that shares the card');
      }
    }
    for (const [i, question] of questions.entries()) {
      for (const [field, what] of questionFaults(question)) complain(id, `questions[${i}].${field}`, what);
    }
    if (isOnePlace(questions)) complain(id, 'questions', ONE_PLACE);
    const lines = Object.values(skins).flatMap(({ dialogue }) => dialogue.map(({ target }) => target));
    const own = studyItems.flatMap(({ example }) => example?.text ?? []);
    const texts = [...grammarExamples.map(({ text }) => text), ...lines, ...own];
    for (const fault of rowFaults(texts, words, language)) complain(id, 'words', fault);
  }
}
