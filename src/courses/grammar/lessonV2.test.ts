import { expect, test } from 'vitest';
import { normalizeGrammarLookups, parseGrammarLessonV2 } from './lessonV2';

const lesson = { version: 3, title: 'want to', pattern: '고 싶다', quizzes: [] };

test.each([
  ['a later version without any question', ` \n${JSON.stringify(lesson)}`],
  ['no examples, options or checks', JSON.stringify({ ...lesson, quizzes: [{ id: 'q1' }], guide: {} })],
  [
    'empty fields',
    JSON.stringify({ ...lesson, steps: null, examples: [null], quizzes: [null], guide: null }),
  ],
])('a lesson is read although it has %s', (_what, content) => {
  const read = parseGrammarLessonV2(content);
  expect(read).toMatchObject({ title: 'want to', steps: [], examples: [], inlineLookups: [] });
  expect(read?.quizzes.map(({ options }) => options)).toEqual(read?.quizzes.map(() => []));
  expect(read?.guide?.selfCheck ?? []).toEqual([]);
});

test('each question has an id to hold its answer, also where the lesson names none', () => {
  const read = parseGrammarLessonV2(JSON.stringify({ ...lesson, quizzes: [{}, { id: 'own' }, {}] }));
  expect(read?.quizzes.map(({ id }) => id)).toEqual(['q1', 'own', 'q3']);
});

test.each([
  ['nothing', undefined],
  ['markdown', '## Heading'],
  ['a list', `[${JSON.stringify(lesson)}]`],
  ['half a record', '{"version": 2,'],
  ['a version written as text', JSON.stringify({ ...lesson, version: '2' })],
  ['the first version', JSON.stringify({ ...lesson, version: 1 })],
  ['no title', JSON.stringify({ ...lesson, title: '' })],
  ['no list of questions', JSON.stringify({ ...lesson, quizzes: undefined })],
])('%s is no lesson', (_what, content) => {
  expect(parseGrammarLessonV2(content)).toBeNull();
});

test('prepared answers without a word or with a number for a reading are mended or left out', () => {
  expect(
    normalizeGrammarLookups([
      { sourceToken: ' 물을 ', reading: 5, parts: ['물', { part: '을' }] },
      { sourceToken: '물', lookupTerm: '' },
      'text',
      { meaning: 'nobody’s' },
    ]),
  ).toEqual([
    expect.objectContaining({
      sourceToken: '물을',
      lookupTerm: '물을',
      meaning: '',
      parts: [{ part: '을' }],
    }),
  ]);
  expect(normalizeGrammarLookups({})).toEqual([]);
});
