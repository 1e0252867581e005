import type { ClassroomWord } from '../../core/records/word';

/** For the tests of the stages: a word to study. */
export const studyWord = (id: string, word: string): ClassroomWord => ({
  id,
  word,
  translation: `词${id}`,
  learningType: 'new',
  classes: [],
});
