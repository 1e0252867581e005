import { expect, test } from 'vitest';
import type { WordDetail, WordDetailExample } from '../../core/records/search';
import { wordDetailToClassroom } from './wordDetailToClassroom';

const example = (exampleMeta: object, more: Partial<WordDetailExample> = {}): WordDetailExample => ({
  id: '1',
  sentence: '공부해요.',
  exampleMeta,
  ...more,
});
const detail = (more: Partial<WordDetail>): WordDetail => ({ id: '1', word: '飲む', classes: [], ...more });
const converted = (examples: WordDetailExample[]) =>
  wordDetailToClassroom(detail({ classes: [{ id: 'c', classInfo: {}, examples }] })).classes[0]?.examples;

test('meanings of several senses stand for a word without one', () => {
  const classes = ['喝', '', '吃（药）'].map((translation, i) => ({
    id: `${i}`,
    classInfo: { classNameCn: '', classNameJp: '動詞' },
    translation,
    examples: [],
  }));
  const word = wordDetailToClassroom(detail({ classes, reading: 'nomu', kanaReading: 'のむ' }));
  expect(word).toMatchObject({
    translation: '喝；吃（药）',
    reading: 'のむ',
    classes: [{ className: '動詞' }, {}, {}],
  });
  expect(wordDetailToClassroom(detail({}))).toMatchObject({ translation: '', classes: [] });
});

test('an analysis is kept as far as it has been approved and has the right form', () => {
  const pronunciation = { written: '공부하는', spoken: '공부하는', rule: '连音' };
  const steps = ['공부하다 → 공부해요'];
  expect(
    converted([
      example({ analysisStatus: 'approved', grammarSteps: steps, pronunciation, difficulty: 'basic' }),
      example({ analysisStatus: 'draft', grammarSteps: [...steps, 1], pronunciation, difficulty: 'hard' }),
      example({ analysisStatus: 'approved', pronunciation: { written: 'x' } }),
      example(
        { analysisStatus: 'rejected', grammarSteps: steps },
        { translationCn: '', translationEn: 'I study.' },
      ),
      example({}, { sentence: '' }),
      { id: '2', sentence: '네.', exampleMeta: JSON.parse('null') },
    ]),
  ).toEqual([
    expect.objectContaining({ grammarSteps: steps, pronunciation, difficulty: 'basic' }),
    expect.objectContaining({ grammarSteps: undefined, pronunciation: undefined, difficulty: undefined }),
    expect.objectContaining({ pronunciation: undefined }),
    { jp: '공부해요.', cn: 'I study.' },
    { jp: '네.' },
  ]);
});
