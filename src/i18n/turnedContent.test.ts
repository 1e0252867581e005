import { beforeAll, expect, test, vi } from 'vitest';
import { loadAllPhrases } from './traditional/chineseContent';
import { turnedContent } from './turnedContent';

vi.mock('../core/learningLanguage', () => ({ getLearningLanguage: () => 'ja' }));

const lesson = {
  title: { zh: '预约会议室', en: 'Book a room' },
  section: { zh: '主题', en: 'Theme', 'zh-TW': '情境' },
  lines: [
    { text: '会議室を予約します。', meaning: { zh: '我要预约会议室。', en: 'I’d like to book a room.' } },
  ],
  note: { zh: '“会議室”读作 かいぎしつ。', en: '会議室 is read かいぎしつ.' },
  word: '会議室',
  minutes: 4,
};

beforeAll(loadAllPhrases);

test.each([
  ['zh-CN', '预约会议室', '主题', '我要预约会议室。', '“会議室”读作 かいぎしつ。'],
  ['zh-TW', '預約會議室', '情境', '我要預約會議室。', '“会議室”讀作 かいぎしつ。'],
  ['en', 'Book a room', 'Theme', 'I’d like to book a room.', '会議室 is read かいぎしつ.'],
] as const)('a lesson is turned into %s, its foreign texts stay', (locale, title, section, meaning, note) => {
  expect(turnedContent(lesson, locale)).toEqual({
    contentLocale: locale,
    title,
    section,
    lines: [{ text: '会議室を予約します。', meaning }],
    note,
    word: '会議室',
    minutes: 4,
  });
});
