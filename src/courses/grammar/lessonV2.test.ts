import { expect, test } from 'vitest';
import { normalizeGrammarLookups, parseGrammarLessonV2, withBundledKoreanAnalysis } from './lessonV2';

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

test('a Korean lesson gets the built-in steps and sounds of the sentences that both have', () => {
  const withExamples = (lang: string, examples: object[]) =>
    parseGrammarLessonV2(JSON.stringify({ ...lesson, lang, examples }));
  const own = { cn: '', grammarSteps: ['own'], pronunciation: { written: '있어요' } };
  const given = withExamples('kr', [
    { ...own, text: '집에 있어요.' },
    { ...own, text: '학교에 가요.' },
    { ...own, text: '물이에요.' },
  ]);
  const sample = [
    { text: '집에 있어요.', grammarSteps: ['집 + 에 → 집에'] },
    { text: '학교에 가요.', grammarSteps: [] },
  ];
  const merged = withBundledKoreanAnalysis(given, withExamples('kr', sample));
  expect(merged?.examples.map(({ grammarSteps, pronunciation }) => [grammarSteps, pronunciation])).toEqual([
    [['집 + 에 → 집에'], undefined],
    [['own'], own.pronunciation],
    [['own'], own.pronunciation],
  ]);
  expect(withBundledKoreanAnalysis(given, withExamples('th', sample))).toBe(given);
});
