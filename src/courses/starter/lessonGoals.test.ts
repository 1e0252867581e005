import { expect, test } from 'vitest';
import type { StarterGoalsFile } from '../../data/starterFile';
import { loadCourseLesson, loadLessonGoals } from './course';
import { withGoals } from './lessonGoals';

const both = (text: string) => ({ zh: text, en: text });
const heard = [
  { options: ['네.', '아니요.', '왜요?'], answer: 1 },
  { options: ['네.', '아니요.', '왜요?'], answer: 2 },
];
const file: StarterGoalsFile = {
  newCommon: ['학생'],
  skins: { travel: { scene: both('机场'), vocabExtra: [], dialogue: [] } },
  exercises: { core: { heard, repeat: '네.' }, travel: { heard, repeat: '왜요?' } },
  words: [{ token: '왜요', term: '왜', meaning: both('为什么') }],
};

test('a lesson has a scene and three exercises for each goal, and tells its new words from the known', async () => {
  const lesson = await loadCourseLesson('kr', 'kr_s1_l01', 'zh-CN');
  expect(lesson.sharedVocab?.reuse).toEqual(lesson.sharedVocab?.newCommon);
  const { skins, exercisePool = [], sharedVocab, wordGlossary } = withGoals(lesson, file);
  expect(Object.keys(skins)).toEqual(['travel', 'core']);
  expect(exercisePool.map(({ id }) => id)).toEqual(
    ['core', 'tr'].flatMap((goal) => [1, 2, 3].map((number) => `kr_s1_l01_${goal}_e${number}`)),
  );
  expect(exercisePool[5]).toMatchObject({ skill: 'speak', target: '왜요?', skins: ['travel'] });
  expect(sharedVocab).toEqual({ reuse: ['안녕하세요', '저', '친구', '반갑습니다'], newCommon: ['학생'] });
  expect(wordGlossary.at(-1)).toMatchObject({ target: '왜요', meaning: '为什么' });
});

test('a Korean conversation comes with its five scenes, letter lessons without', async () => {
  const lesson = await loadCourseLesson('kr', 'kr_s2_l24', 'zh-CN');
  const { skins, exercisePool } = await loadLessonGoals('kr', lesson);
  expect(Object.keys(skins).sort()).toEqual(['core', 'kpop', 'listening', 'topik1', 'travel']);
  expect(exercisePool).toHaveLength(15);

  const letters = await loadCourseLesson('kr', 'kr_s0_l01', 'zh-CN');
  expect(await loadLessonGoals('kr', letters)).toBe(letters);
});
