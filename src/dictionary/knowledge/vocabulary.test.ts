import { expect, test } from 'vitest';
import type { WordEntry } from '../../data/wordFile';
import { vocabularyOf } from './vocabulary';

const meaningOf = (text: string) => {
  const [zh = '', en = ''] = text.split(' = ');
  return { zh, en };
};

test.each([
  ['银行 = bank', '银行；长椅 = bank; bench', '长椅 = bench', 'has a second sense'],
  ['什么 = what', '什么；（引出从句） = what; that', '（引出从句） = that', 'has one that is only a hint'],
  ['租 = to rent', '租金 = the rent', '租金 = the rent', 'is another word'],
  ['关；关门 = to close', '关；关上 = to close', undefined, 'has only another word for it'],
  [
    '你（比你小的人）；弟弟；妹妹 = you',
    '你（年纪小的）；弟弟、妹妹 = you',
    undefined,
    'words it in another way',
  ],
  ['贵 = expensive', '贵的 = expensive', undefined, 'has an ending more'],
])('beside “%s” of the book, the row “%s” adds %s: it %s', (book, row, added, _why) => {
  const entry = { word: 'x', reading: '', senses: [{ class: 'n', meaning: meaningOf(book), examples: [] }] };
  const everyday = [{ word: 'x', class: 'n', meaning: meaningOf(row), forms: ['xs'] }];
  const { words, ofForm } = vocabularyOf([entry as unknown as WordEntry], everyday);
  const [, ...more] = words.get('x')?.senses ?? [];
  expect(more.map(({ meaning }) => meaning)).toEqual(added ? [meaningOf(added)] : []);
  expect(ofForm('xs')?.word).toBe('x');
});

test('a word with more senses than a card holds keeps those that share none with the book', () => {
  const senses = ['去 = to', '以后 = after'].map((text) => ({
    class: 'prep',
    meaning: meaningOf(text),
    examples: [],
  }));
  const everyday = ['到；以后 = towards; after', '往 = (left, right)'].map((text) => ({
    word: 'nach',
    class: 'prep',
    meaning: meaningOf(text),
  }));
  const { words } = vocabularyOf([{ word: 'nach', reading: '', senses } as unknown as WordEntry], everyday);
  expect(words.get('nach')?.senses.map(({ meaning }) => meaning.zh)).toEqual(['去', '以后', '往']);
});
