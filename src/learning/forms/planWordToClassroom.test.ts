import { beforeAll, expect, test, vi } from 'vitest';
import type { PlanWord } from '../../core/records/word';
import { preloadGuestContent } from '../../guest/guestContent';
import {
  extractKanji,
  planBatchToClassroom,
  planWordToClassroom,
  selectRandomItems,
} from './planWordToClassroom';

vi.mock('../../data/outlines/words', async () =>
  (await import('../../guest/builtInWordsFixture')).builtInWords('kr', 3),
);

beforeAll(preloadGuestContent);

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

test('a word of the built-in book looks as it does there', () => {
  const word = planWordToClassroom(serverWord);
  expect(word).toMatchObject({ translation: '词1', wordType: '名词' });
  expect(word.classes.map(({ id }) => id)).toEqual(['word000001c1', 'another']);
  const english = planWordToClassroom({ ...serverWord, translation: 'a word', contentLocale: 'en' });
  expect(english.translation).toBe('a word');
  expect(english.classes[0]?.id).toBe('word000001c1');
});

test('only an analysis that somebody has looked at is shown', () => {
  const analysed = (analysisStatus: string) => ({
    sentence: analysisStatus,
    translationEn: 'only English',
    exampleMeta: { analysisStatus, grammarSteps: ['step'], pronunciation: { spoken: 'x' } },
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

test('the summary of a plan day is enough to study with', () => {
  const classes = [{ translation: '去', example: '가요.' }, { translation: '' }, { translation: '走' }];
  expect(planBatchToClassroom({ wordId: 'a', word: '가다', status: 'forgotten', classes })).toMatchObject({
    id: 'a',
    learningType: 'review',
    translation: '去；走',
    classes: [{ examples: [{ jp: '가요.' }] }, { examples: [] }, {}],
  });
  expect(planBatchToClassroom({ wordId: 'b', word: '나', status: 'new' })).toMatchObject({
    learningType: 'new',
    translation: '',
  });
});

test('a choice that looks random is the same all day', () => {
  const letters = [...'abcdefghij'];
  const choose = (seed: string) => selectRandomItems(letters, 3, seed).join('');
  expect(['2026-01-02', '2026-01-03', ''].map(choose)).toEqual(['fid', 'bdf', 'jgc']);
  expect(selectRandomItems(letters, 10, 'x')).toBe(letters);
  expect(extractKanji('食べ物 abc')).toEqual(['食', '物']);
});
