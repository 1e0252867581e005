import { beforeEach, expect, test } from 'vitest';
import { mmkv, storage } from '../../core/storage/storage';
import {
  publishExtraStudyBatch,
  readExtraStudyBatch,
  rememberStudyPlanBatch,
  rememberTodayStudyWords,
} from './todayStudyWords';

beforeEach(() => storage.clear());

const word = (id: string, meaning = '') => ({ id, term: id, reading: '', meaning });

test('a day’s words grow batch by batch; a word keeps its place and takes the newest content', () => {
  rememberStudyPlanBatch('7', 'b', [
    {
      wordId: 'a',
      word: '가다',
      status: 'new',
      classes: [
        { translation: '' },
        { translation: '去', example: '학교에 가요.', exampleCn: '去学校。' },
        { translation: '走' },
      ],
    },
    { wordId: 'c', word: '나', status: 'new' },
  ]);
  publishExtraStudyBatch('7', 'b', [
    {
      id: 'c',
      word: '나',
      translation: '我',
      classes: [
        {
          translation: '我',
          grammarPatterns: [],
          confusionPoints: [],
          examples: [{ jp: '' }, { jp: '나예요.', cn: '是我。' }],
        },
      ],
    },
  ]);
  expect(readExtraStudyBatch('7', 'b')).toEqual([
    {
      id: 'a',
      term: '가다',
      reading: '',
      meaning: '去；走',
      example: '학교에 가요.',
      exampleTranslation: '去学校。',
    },
    { id: 'c', term: '나', reading: '', meaning: '我', example: '나예요.', exampleTranslation: '是我。' },
  ]);
});

test('a list that cannot be read is begun anew; without a learner nothing is kept', () => {
  rememberTodayStudyWords('7', 'b', [word('a')], '2025-03-06');
  const key = mmkv.getAllKeys()[0] as string;
  for (const unreadable of ['[{"id":"a"}]', '[null]', '[]', '{', '7']) {
    storage.setItem(key, unreadable);
    expect(readExtraStudyBatch('7', 'b', '2025-03-06')).toBeNull();
  }
  expect(rememberTodayStudyWords('', 'b', [word('x')])).toHaveLength(1);
  expect(mmkv.getAllKeys()).toEqual([key]);
});
