import { expect, test } from 'vitest';
import { numberedSenses, shortMeaning } from './cardTexts';

test.each([
  ['一二三四五六七八九十甲乙', '一二三四五六七八九十甲乙'],
  ['一二三四五六七八九十甲乙丙', '一二三四五六七八九十甲…'],
  ['学习（书面语）；工作（口语的）', '学习；工作'],
  ['（只有括号里的文字而且很长很长）', '（只有括号里的文字而且…'],
  ['（用来提问和简短回答）；做（事）', '（用来提问和简短回答）…'],
  ['（用来提问）；做（作业、家务）', '（用来提问）；做'],
  ['（-(으)ㄹ 거예요）会，要', '会，要'],
  [' to  go ', 'to go'],
  ['一二三四五六七八九十😀乙丙', '一二三四五六七八九十…'],
])('%s is shown as %s', (meaning, short) => {
  expect(shortMeaning(meaning)).toBe(short);
});

test('English takes more letters to say the same', () => {
  expect(shortMeaning('the word that makes a question polite', 'english')).toBe(
    'the word that makes a question polite',
  );
  expect(shortMeaning('to take (somebody) along; (in a bus) to ride; to have (food)', 'english')).toBe(
    'to take along; to ride; to have',
  );
});

test('an explanation is listed when it numbers several senses', () => {
  expect(numberedSenses('①看；②见面。③ ')).toEqual(['看', '见面']);
  expect(numberedSenses('①看')).toBeNull();
});
