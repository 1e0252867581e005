import { expect, test } from 'vitest';
import type { CourseLesson } from '../../../courses/starter/courseRecords';
import { sceneWords } from './lessonTexts';

const word = (target: string) => ({ target, meaning: '' });
const item = { front: '학생', meaning: '学生' };
const scene = {
  scene: '',
  vocabExtra: [],
  dialogue: [{ speaker: '', target: '네, 학생이에요.', meaning: '' }],
};

test.each([
  [{ wordGlossary: [word('집'), word('학생이에요')] }, ['학생이에요 undefined']],
  [{ wordGlossary: [word('집')], studyItems: [item] }, ['집 undefined']],
  [{ studyItems: [item] }, ['학생 adv.coreWordDetail']],
  [{ sharedVocab: { reuse: [], newCommon: ['네'] } }, ['네 adv.coreWordHint']],
])('before its scene, a lesson with %j shows %j', (parts, shown) => {
  const lesson = { wordGlossary: [], studyItems: [], ...parts } as unknown as CourseLesson;
  const words = sceneWords(lesson, scene, (key) => key);
  expect(words.map(({ target, detail }) => `${target} ${detail}`)).toEqual(shown);
});
