import { expect, test } from 'vitest';
import { ambiguousTexts, englishFault } from './bilingual';
import { checkBook } from './wordBooks';

const both = (zh: string, en: string) => ({ zh, en });
const word = (id: string, more: object = {}) => ({
  id,
  word: '가다',
  reading: 'gada',
  tip: both('提示', 'tip'),
  senses: [
    {
      class: 'v',
      meaning: both('去', 'to go'),
      examples: [
        {
          text: '학교에 가요.',
          meaning: both('去学校。', 'I go to school.'),
          words: [{ token: '학교에', term: '학교', meaning: both('学校', 'school') }],
        },
      ],
    },
  ],
  ...more,
});
const book = {
  bookId: 'krStarter001',
  contentVersion: '2026-09-17.1',
  name: both('入门', 'First words'),
  description: both('从这里开始。', 'Start here.'),
  themes: ['travel'],
};
const theme = (...words: object[]) => ({ id: 'travel', title: both('出行', 'Travel'), words });

function faultsOf(folder: Record<string, unknown>): string[] {
  const faults: string[] = [];
  checkBook({ 'book.json': book, ...folder }, (...fault) => faults.push(fault.filter(Boolean).join(' ')));
  return faults;
}

test('a sound book passes; a fault names its file and word', () => {
  expect(faultsOf({ 'travel.json': theme(word('krst000001')) })).toEqual([]);
  expect(faultsOf({})).toEqual(['book.json travel has no file']);
  const strayWord = { token: '집에', term: '집', meaning: both('家', 'home') };
  const [sense] = word('').senses;
  const senses = [{ ...sense, examples: [{ ...sense?.examples[0], words: [strayWord] }] }];
  expect(
    faultsOf({
      'travel.json': theme(word('krst000001'), word('krst000001', { senses })),
      'food.json': {},
    }),
  ).toEqual([
    'food.json is not listed in book.json',
    'travel.json krst000001 is the id of "가다" too',
    'travel.json krst000001 has "집에", which does not stand in "학교에 가요."',
  ]);
  expect(
    faultsOf({ 'travel.json': theme(word('kr-1', { tip: { zh: '提示' }, raeding: 'gada', reading: ' ' })) }),
  ).toEqual([
    'travel.json kr-1 id should be ten letters and digits',
    'travel.json kr-1 reading should be a text',
    'travel.json kr-1 tip.en is missing',
    'travel.json kr-1 raeding is not known here',
  ]);
});

test.each([
  ['안녕 comes from 安寧, “peace”.', 'kr', null],
  ['你好 hello，', 'kr', 'still holds Chinese'],
  ['你好', 'kr', 'holds no English'],
  ['Say 「はい、そうです。」 here.', 'ja', null],
])('%s in English (%s)', (text, language, fault) => {
  expect(englishFault(text, language)).toBe(fault);
});

test('a Chinese text with two English ones is found across files', () => {
  const files = [{ a: both('去', 'to go') }, [{ b: both('去', 'go'), c: both('来', 'come') }]];
  expect([...ambiguousTexts(files)]).toEqual([['去', ['to go', 'go']]]);
});
