import { expect, test } from 'vitest';
import { cutCantonese, isCantonese } from './cantoneseText';

test.each([
  ['你係唔係香港人？', [], '你 係 唔 係 香港 人'],
  ['我哋而家去飲茶。', ['而家', '我哋', '我'], '我哋 而家 去 飲茶'],
  ['唔該，OK！', ['唔該'], '唔該'],
  ['炒麵', ['炒', '麵'], '炒麵'],
  ['炒面', ['炒', '面'], '炒面'],
])('%s has the words %3$s', (text, terms, words) => {
  const pieces = cutCantonese(text, terms);
  expect(pieces.filter(({ kind }) => kind === 'token').map(({ value }) => value)).toEqual(words.split(' '));
  expect(pieces.map(({ value }) => value).join('')).toBe(text);
});

test.each([
  ['咩', true],
  ['什么', false],
  ['我哋而家去飲茶', true],
  ['我们现在去喝茶', false],
])('that %s is Cantonese is %s', (quote, is) => {
  expect(isCantonese(quote, ['咩', '我', '我哋', '而家', '去', '飲茶'])).toBe(is);
});
