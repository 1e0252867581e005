import { expect, test, vi } from 'vitest';
import type { PlanWord } from '../../core/records/word';
import { asInBook } from './asInBook';
import { planWordToClassroom } from './planWordToClassroom';

vi.mock('../../data/outlines/words', async () =>
  (await import('../../dictionary/builtInWordsFixture')).builtInWords('kr', 3),
);

const serverWord: PlanWord = {
  id: 'word000001',
  word: '단어1',
  translation: '服务器的释义',
  wordType: '动词',
  classes: [
    { id: 'another', translation: '乙' },
    { id: 'word000001c1', translation: '甲' },
  ],
};

test('a word of the built-in book looks as it does there', async () => {
  const served = [serverWord, { ...serverWord, translation: 'a word', contentLocale: 'en' as const }];
  const [word, english] = (await asInBook(served)).map(planWordToClassroom);
  expect(word).toMatchObject({ translation: '词1', wordType: '名词' });
  expect(word?.classes.map(({ id }) => id)).toEqual(['word000001c1', 'another']);
  expect(english?.translation).toBe('a word');
  expect(english?.classes[0]?.id).toBe('word000001c1');
});

test('only an analysis that somebody has looked at is shown', () => {
  const analysed = (analysisStatus: string) => ({
    sentence: analysisStatus,
    translationEn: 'only English',
    exampleMeta: {
      analysisStatus,
      grammarSteps: ['step'],
      pronunciation: { written: 'x', spoken: 'y', rule: 'z' },
    },
  });
  const examples = ['approved', 'draft', 'pending'].map(analysed);
  const word = planWordToClassroom({
    id: 'x',
    word: 'x',
    classes: [{ examples: [{ sentence: '' }, ...examples] }],
  });
  expect(
    word.classes[0]?.examples.map(({ jp, cn, analysisStatus, grammarSteps, pronunciation }) => [
      jp,
      cn,
      analysisStatus,
      !!grammarSteps,
      !!pronunciation,
    ]),
  ).toEqual([
    ['approved', 'only English', 'approved', true, true],
    ['draft', 'only English', 'draft', true, false],
    ['pending', 'only English', undefined, false, false],
  ]);
});
