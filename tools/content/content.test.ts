import { strictObject } from 'valibot';
import { expect, test } from 'vitest';
import { bilingual, list, text } from '../../src/data/schema';
import { ambiguousTexts, englishFault } from './bilingual';
import { type AnyKind, kind } from './kind';
import { kinds } from './kinds';
import { courseModule } from './outlines';
import { readCourse } from './readCourse';
import { rowFaults } from './rows';
import { unsimplifiedTexts } from './scripts';
import { rowsToRead } from './senses';

const both = (zh: string, en: string) => ({ zh, en });

function read(kind: AnyKind, folder: Record<string, unknown>) {
  const faults: string[] = [];
  const complain = (...fault: string[]) => faults.push(fault.filter(Boolean).join(' '));
  const course = readCourse(kind, 'kr', new Map(Object.entries(folder)), complain);
  kind.check?.(course.course, complain);
  return { ...course, faults };
}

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
const faultsOf = (...words: object[]) => read(kinds.words, { book, travel: theme(...words) }).faults;

test('a fault names its file, its word and the member', () => {
  expect(faultsOf(word('krst000001'))).toEqual([]);
  expect(faultsOf(word('kr-1', { tip: { zh: '提示' }, raeding: 'gada', reading: ' ', senses: [3] }))).toEqual(
    [
      'travel kr-1 id should be ten letters and digits',
      'travel kr-1 reading should be a text',
      'travel kr-1 tip.en is missing',
      'travel kr-1 senses[0] should be a record',
      'travel kr-1 raeding is not known here',
    ],
  );
});

/** Lessons in units, some of them in folders of their own. */
const tales = kind({
  folder: 'tales',
  files: { course: strictObject({ units: list(list(text)) }), theme: strictObject({ title: bilingual }) },
  lesson: strictObject({ id: text, title: bilingual, lines: list(text) }),
  listed: ({ course }) => course?.units.flat() ?? [],
  about: ({ files }) => ({ units: files.course?.units, sea: files['sea/theme']?.title }),
  entry: ({ title, lines }) => ({ title, lines: lines.length }),
});
const tale = (id: string) => ({ id, title: both('船', 'The ship'), lines: ['배가 와요.', '가요.'] });

test('a new kind of lessons has an outline and a loader for each listed lesson', () => {
  const course = read(tales, {
    course: { units: [['ship'], ['moon']] },
    moon: tale('moon'),
    'sea/theme': { title: both('海', 'The sea') },
    'sea/ship': tale('ship'),
    'sea/storm': tale('storm'),
  });
  expect(course).toMatchObject({ faults: [], drafts: [{ id: 'storm' }] });
  expect(courseModule(tales, course, '../../kr/tales')).toBe(`\
export const about = {"units":[["ship"],["moon"]],"sea":{"zh":"海","en":"The sea"}};
export const outline = [
  {"id":"ship","title":{"zh":"船","en":"The ship"},"lines":2},
  {"id":"moon","title":{"zh":"船","en":"The ship"},"lines":2},
];
export const lessons = {
  "ship": () => import("../../kr/tales/sea/ship.json"),
  "moon": () => import("../../kr/tales/moon.json"),
};
export const files = {
  "course": () => import("../../kr/tales/course.json"),
  "sea/theme": () => import("../../kr/tales/sea/theme.json"),
};
`);
});

test('lesson and list must agree', () => {
  const { faults, course } = read(tales, {
    course: {
      units: [
        ['ship', 'ship'],
        ['moon', 'star'],
      ],
    },
    ship: tale('ship'),
    'sea/ship': tale('ship'),
    moon: tale('mond'),
  });
  expect(faults).toEqual([
    'sea/ship id is that of ship.json too',
    'moon id should be "moon", like the file',
    'ship is listed twice',
    'star is listed and has no file',
  ]);
  expect(course.lessons).toEqual([tale('ship')]);
});

test.each([
  ['안녕 comes from 安寧, “peace”.', 'kr', null],
  ['你好 hello，', 'kr', 'still holds Chinese'],
  ['你好', 'kr', 'holds no English'],
  ['Say 「はい、そうです。」 here.', 'ja', null],
  ['◌่ is low on ข่, -้ is not.', 'th', null],
  ['The mark ่ is low.', 'th', 'has a mark without a letter or ◌ under it'],
])('%s in English (%s)', (text, language, fault) => {
  expect(englishFault(text, language)).toBe(fault);
});

test('a Chinese text with two English ones is found across files', () => {
  const files = [{ a: both('去', 'to go') }, [{ b: both('去', 'go'), c: both('来', 'come') }]];
  expect([...ambiguousTexts(files)]).toEqual([['去', ['to go', 'go']]]);
});

test.each([
  ['kr', '저는 집에 가요.', ['저는', '집에', '가요'], []],
  [
    'kr',
    '저는 집에 가요.',
    ['집', '가요'],
    ['no row explains 저는, 집에 in “저는 집에 가요.”', 'the row “집” stands in no text'],
  ],
  ['fr', 'J’achète du pain, d’accord ?', ['j’', 'achète', 'du', 'pain', 'd’accord'], []],
  ['ja', '駅はどこですか。', ['駅', 'は', 'どこ', 'です'], ['no row explains か in “駅はどこですか。”']],
] as const)('%s “%s” with rows for %j', (language, text, tokens, faults) => {
  expect(
    rowFaults(
      [text],
      tokens.map((token) => ({ token })),
      language,
    ),
  ).toEqual(faults);
});

test('a row is to be read again where it fits one of its sentences and not the other', () => {
  const row = (token: string, zh: string) => ({ token, term: token, class: 'n', meaning: { zh, en: zh } });
  const lesson = {
    words: [row('second', '秒'), row('second floor', '二楼')],
    turns: [
      { text: 'Wait a second.', meaning: { zh: '等一秒。' } },
      { text: 'The second door.', meaning: { zh: '第二扇门。' } },
      { text: 'On the second floor.', meaning: { zh: '在二楼。' } },
    ],
  };
  expect(rowsToRead(new Map([['lesson', lesson]]), 'en')).toEqual([
    'lesson: second = 秒 | the second door. | 第二扇门。',
  ]);
});

test('a Cantonese text counts as Simplified only if all its characters are', () => {
  const examples = ['开门', '開門', '我喺屋企。', '著名'].map((hans) => ({ text: '…', cantonese: { hans } }));
  expect(unsimplifiedTexts({ examples, hant: '開門' })).toEqual(['開門']);
});
