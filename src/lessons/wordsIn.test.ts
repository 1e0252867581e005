import { expect, test } from 'vitest';
import { wordsIn } from './wordsIn';

test('a word is found behind its marks, and listed once', () => {
  const glossary = ['집에', '가요', '집'].map((target) => ({ target }));
  expect(wordsIn(['“집에” 가요?', '네, 집에 가요.'], glossary).map(({ target }) => target)).toEqual([
    '집에',
    '가요',
  ]);
});
