import { expect, test } from 'vitest';
import { defaultWordPracticeSource } from '../../../core/endpoints/activeBookApi';
import type { WordBook } from '../../../core/records/book';
import type { Translate } from '../../../i18n/uiLocale';
import { monogramOf } from './BookCover';
import { findBooks, findSeries, sortIntoSeries } from './bookSeries';
import { thaiBookTitle } from './thaiBookTitle';
import { wrongSummary } from './wrongSummary';

const book = (id: string, more: Partial<WordBook> = {}): WordBook => ({
  id,
  name: id,
  keywords: [],
  ...more,
});

test('volumes stand in their order within their series, numbered names last', () => {
  const { standaloneBooks, textbookSeries } = sortIntoSeries([
    book('第 10 册', { seriesCode: 's', seriesName: '延世' }),
    book('alone'),
    book('第 2 册', { seriesCode: 's' }),
    book('second', { seriesCode: 's', volumeOrder: 2 }),
    book('first', { seriesCode: 's', volumeOrder: 1, volumeName: '上册' }),
    book('无名', { seriesCode: 'a' }),
  ]);
  expect(standaloneBooks.map(({ id }) => id)).toEqual(['alone']);
  const sorted = textbookSeries.find(({ code }) => code === 's');
  expect(sorted?.name).toBe('延世');
  expect(sorted?.books.map(({ id }) => id)).toEqual(['first', 'second', '第 2 册', '第 10 册']);
  expect(textbookSeries.map(({ name }) => name)).toContain('无名');

  expect(findBooks(sorted?.books ?? [], '上').map(({ id }) => id)).toEqual(['first']);
  expect(findSeries(textbookSeries, '上').map(({ code }) => code)).toEqual(['s']);
});

test.each([
  ['th_pop_500', '泰语 · 入门', 'Thai · Beginner', '泰语 · 入门'],
  ['th_pop_500', '改过的名字', '改过的名字', '改过的名字'],
  ['th_jb_2', '基础泰语 3 单词表', 'Frequency practice · Part 2', '高频词分册 · 第 2 册'],
  ['th_fsi', '随便', 'High-frequency Thai · 1500', '泰语高频基础 1500'],
  ['other', '别的', '别的', '别的'],
])('the Thai book %s named %s is shown as %s', (id, name, english, chinese) => {
  expect([thaiBookTitle({ id, name }, true), thaiBookTitle({ id, name })]).toEqual([english, chinese]);
});

test('a cover shows two letters or one character', () => {
  expect(['topik', '2급', '韩语', '𠮷野'].map(monogramOf)).toEqual(['TO', '2급', '韩', '𠮷']);
});

test('the wrong answers say what is practised of them', () => {
  const t: Translate = (key, values) => (values ? `${key}=${values.count}` : key);
  const source = { ...defaultWordPracticeSource('kr'), lastRating: 'forgot', dueOnly: true } as const;
  expect(wrongSummary(source, undefined, t).split(' · ')).toEqual([
    'study.wrongMastery.pending',
    'study.wrongRating.forgot',
    'study.wrongDueOnly',
    'study.wrongWordCount=20',
  ]);
  const round = { ...source, temporary: true, minErrors: 3, search: '역' };
  expect(wrongSummary(round, round, t)).toMatch(/^profile.wrongCurrentRange · profile.highFreqShort · 역 · /);
});
