import { expect, test } from 'vitest';
import type { CourseStudyItem } from '../../../courses/starter/courseRecords';
import { getStarterContent, loadStarterLetters } from '../../../courses/starter/letters/letterContent';
import type { Translate } from '../../../i18n/uiLocale';
import { resolveStageZeroItems } from './stageZeroItems';
import { standInItems } from './stageZeroStandIn';

const t: Translate = (key) => key;

test('letters that share a card are learned one by one, but words of a conversation stay whole', () => {
  const shape = (meaning: string) => ({ meaning, detail: '' });
  const item: CourseStudyItem = {
    front: '가 · 카 · 까',
    keyFront: '가 · 카 · 까',
    reading: 'ga · ka',
    meaning: 'all',
    speakText: '가 카 까',
    quizCue: '',
    shapes: ['plain', 'aspirated', 'tense'].map(shape),
  };
  const itemsOf = (stage: number) =>
    resolveStageZeroItems({ id: 'l', stage, studyItems: [item] }, t).map(
      ({ id, front, reading, speakText }) => [id, front, reading, speakText].join(),
    );
  expect(itemsOf(0)).toEqual([
    'l-authored-0,가,ga,가',
    'l-authored-1,카,ka,카',
    'l-authored-2,까,ga · ka,까',
  ]);
  expect(itemsOf(1)).toEqual(['l-authored-0,가 · 카 · 까,ga · ka,가 카 까']);
});

test.each([
  [2, 10, 'l-symbol-0'],
  [8, 6, 'rule-nasalization'],
  [9, 12, 'letter-example-아이'],
  [12, 0, undefined],
])('lesson %i has %i items before its own are written', async (index, count, first) => {
  await loadStarterLetters('kr');
  const lesson = { id: 'l', index, title: '', subtitle: '' };
  const items = standInItems(lesson, getStarterContent('kr'), t, 'zh-CN');
  expect([items.length, items[0]?.id]).toEqual([count, first]);
  expect(new Set(items.map(({ id }) => id)).size).toBe(count);
  expect(standInItems(lesson, null, t, 'zh-CN')).toEqual([]);
});
