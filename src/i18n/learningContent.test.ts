import { beforeAll, expect, test, vi } from 'vitest';
import { addCourseContent } from './courseTexts';
import { koreanEnglish, learningContent, localizeCourseMessageValues } from './learningContent';
import { loadTraditional } from './traditional/chineseContent';

vi.mock('../core/learningLanguage', () => ({ getLearningLanguage: () => 'ja' }));

beforeAll(async () => {
  addCourseContent({
    words: [
      { word: '会社', meaning: { zh: '公司', en: 'company' } },
      { word: '学生', meaning: { zh: '学生', en: 'student' } },
      { word: '食べる', meaning: { zh: '吃；用餐', en: 'to eat' } },
    ],
    grammar: { title: { zh: '动词て形的变化', en: 'How the te-form changes' } },
  });
  await loadTraditional();
});

test.each([
  ['a whole text', '动词て形的变化', 'How the te-form changes'],
  ['the pieces that are known', '公司 · 会议\n动词て形的变化', 'company · 会议\nHow the te-form changes'],
  ['a text behind its number or mark', '1. 公司；✓ 公司；2.公司', '1. company；✓ company；2.公司'],
  ['no Chinese', 'どうぞ', 'どうぞ'],
  ['a word to be learned', '学生', '学生'],
  ['one among other texts', '公司 · 学生', 'company · 学生'],
])('English: %s', (_name, text, english) => {
  expect(learningContent(text, 'en', 'ja')).toBe(english);
});

test.each([
  ['kr', '“词”的发音接近“门”', '“词”的發音接近“门”'],
  ['kr', '「词尾」接在后面', '「詞尾」接在後面'],
  ['ja', '动词て形的变化', '動詞て形的變化'],
  ['ja', '会社', '会社'],
  ['ja', '“会社”指公司', '“会社”指公司'],
  ['ja', '简单地说，食べる是吃饭', '簡單地說，食べる是吃飯'],
  ['ja', '一番', '一番'],
  ['en', 'constructor', 'constructor'],
  ['fr', '法语词汇', '法語詞彙'],
  ['tlh', '词汇', '词汇'],
])('Traditional Chinese on the %s course: %s', (language, text, traditional) => {
  expect(learningContent(text, 'zh-TW', language)).toBe(traditional);
});

test('a dictionary that is given answers alone', () => {
  const dictionary = { 词尾: 'ending' };
  expect(koreanEnglish('1. 词尾；公司 · constructor', dictionary)).toBe('1. ending；公司 · constructor');
});

test('a record that already is in the interface language stays', () => {
  expect(learningContent('公司', 'en', 'ja', 'en')).toBe('公司');
  expect(learningContent('公司', 'zh-CN', 'ja')).toBe('公司');
});

test('course messages say their values in the interface language, but not the words to be learned', () => {
  const values = { word: '公司', title: '公司', count: 3 };
  expect(localizeCourseMessageValues('academy.x', values, 'en', 'ja')).toEqual({
    word: '公司',
    title: 'company',
    count: 3,
  });
  expect(localizeCourseMessageValues('academy.x', values, 'en')).toMatchObject({ word: 'company' });
  expect(localizeCourseMessageValues('academyX.y', values, 'en', 'ja')).toBe(values);
});
