import type { StarterCourseFile, StarterLessonFile } from '../../src/data/starterFile';
import type { AnyCourse, Complain } from './kind';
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

export function checkStarter({ language, lessons }: AnyCourse<StarterLessonFile>, complain: Complain): void {
  for (const lesson of lessons) {
    const { id, studyItems, grammarExamples = [], skins = {}, words = [] } = lesson;
    const fronts = studyItems.map(({ front }) => front);
    if (new Set(fronts).size < fronts.length) complain(id, 'studyItems', 'two have the same front');
    for (const { front, detail, shapes } of studyItems) {
      if (!detail === !shapes) complain(id, `studyItems ${front}`, 'should have either a detail or shapes');
      if (shapes && shapes.length !== front.split(' · ').length) {
        complain(id, `studyItems ${front}`, 'should have a shape for each that shares the card');
      }
    }
    const lines = Object.values(skins).flatMap(({ dialogue }) => dialogue.map(({ target }) => target));
    const texts = [...grammarExamples.map(({ text }) => text), ...lines];
    for (const fault of rowFaults(texts, words, language)) complain(id, 'words', fault);
  }
}
