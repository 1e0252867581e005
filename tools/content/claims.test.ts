import { expect, test } from 'vitest';
import { contradictions, earlyClaims } from './claims';

test('what one file calls a typical error is no right line in another', () => {
  const error = { usage: { mistakes: [{ mistake: '私は先生です', correction: '私は教師です' }] } };
  const question = (answer: number) => ({
    quiz: [{ options: ['私は学生です。', '私は先生です。'], answer }],
  });
  const files = new Map<string, unknown>([
    ['words/people', error],
    ['grammar/desu', question(1)],
    ['grammar/wa', question(0)],
  ]);
  expect(contradictions(files)).toEqual([
    ['grammar/desu', '“私は先生です” is a typical error in words/people'],
  ]);
});

test('a word is called just learned only after it was taught', () => {
  const tip = (zh: string) => ({ tip: { zh, en: '' } });
  const hello = { words: ['สวัสดี'], content: tip('后半就是刚学的 ดี。') };
  const good = { words: ['ดี'], content: tip('好') };
  expect(earlyClaims([hello, good], 'th')).toEqual([[0, '“后半就是刚学的 ดี”: ดี comes later']]);
  expect(earlyClaims([good, hello], 'th')).toEqual([]);
});
