import { expect, test } from 'vitest';
import type { WordEntry } from '../../data/wordFile';
import { cantoneseForm } from '../../dictionary/cantoneseForm';
import { planWord } from '../../dictionary/wordBook';
import { toCantoneseGuestWord } from './cantoneseWords';

const entry: WordEntry = {
  id: 'yuest00001',
  word: '飲茶',
  reading: 'jam2 caa4',
  cantonese: { hans: '饮茶', gz: { hant: '歎茶', hans: '叹茶', jyutping: 'taan3 caa4' } },
  tip: { zh: '', en: '' },
  senses: [
    {
      class: 'v',
      meaning: { zh: '喝早茶', en: 'have dim sum' },
      examples: [
        {
          text: '我哋去飲茶。',
          meaning: { zh: '我们去喝早茶。', en: 'Let’s have dim sum.' },
          words: [{ token: '去飲茶', term: '飲茶', meaning: { zh: '去喝早茶', en: 'to go for dim sum' } }],
          cantonese: { hans: '我哋去饮茶。' },
        },
      ],
    },
  ],
};

test.each([
  ['hant', 'hk', '飲茶', 'jam2 caa4', '我哋去飲茶。'],
  ['hans', 'hk', '饮茶', 'jam2 caa4', '我哋去饮茶。'],
  // Guangzhou has a word of its own, but says the sentence as Hong Kong does.
  ['hans', 'gz', '叹茶', 'taan3 caa4', '我哋去饮茶。'],
] as const)('%s in %s', (script, dialect, word, reading, jp) => {
  const made = toCantoneseGuestWord(planWord(cantoneseForm(entry, { script, dialect }), 'yue', 'zh-CN'));
  expect(made).toMatchObject({ word, reading, translation: '喝早茶', learningType: 'new' });
  expect(made.translationLong).toBe(`粤语“${word}”读作 ${reading}，意思是“喝早茶”。`);
  expect(made.classes[0]?.examples).toMatchObject([{ jp, cn: '我们去喝早茶。' }]);
});

test('the words of a sentence are written as the sentence is', () => {
  const { senses } = cantoneseForm(entry, { script: 'hans', dialect: 'gz' });
  expect(senses[0]?.examples[0]?.words).toMatchObject([{ token: '去饮茶', term: '饮茶' }]);
});
