/*
 * Checks the run of a grammar lesson against the loaded 'want-to' lesson: storing and resuming,
 * when a step may be left, the quiz score and the limits of moving. `lesson` and `begun` are set
 * once before all tests, which then build their own runs from `begun`. The tests that resume share
 * one storage key, and each writes it before reading, so they do not depend on their order.
 */
import { beforeAll, expect, test } from 'vitest';
import { storage } from '../../../core/storage/storage';
import { type KoreanGrammarLesson, loadKoreanGrammarLesson } from '../../../courses/grammar/koreanLesson';
import { readSnapshot, writeSnapshot } from '../../../lessons/runner/snapshot';
import {
  canGoOn,
  choose,
  type GrammarRun,
  move,
  place,
  quizResult,
  snapshotKey,
  snapshotOf,
  snapshotSchema,
  startRun,
} from './grammarRun';

let lesson: KoreanGrammarLesson;
let begun: GrammarRun;
const key = snapshotKey('kr_g_want-to');
/**
 * Reads the storage anew at each call, so a test writes first and then sees what a restart makes
 * of it.
 */
const resumed = () => startRun(lesson, readSnapshot(key, snapshotSchema));

beforeAll(async () => {
  lesson = await loadKoreanGrammarLesson('kr_g_want-to', 'zh-CN');
  begun = startRun(lesson, null);
});

test('a lesson goes on at its step, with its answers', () => {
  const run = {
    ...place(begun, 'want-to-ordering', '물을'),
    step: 'quiz' as const,
    quiz: { 'want-to-quiz-2': 1 },
  };
  writeSnapshot(key, snapshotOf(run));
  expect(resumed()).toEqual(run);
});

// Both kinds of bad data count: JSON of the wrong shape and text that does not parse at all.
test.each(['null', '[]', '{"followedTargets": 5}', '{"stepRawValue": 7}', 'no JSON'])(
  'stored as %s, it begins at its start',
  (text) => {
    storage.setItem(key, text);
    expect(resumed()).toEqual(begun);
  },
);

test('what the lesson does not have is forgotten: words, options, lines', () => {
  // Raw value 1 is the step 'rule'. Of the three words only one '물을' remains, as the repeat is
  // dropped too. Option 9 and the question `other` go, and so does `constructor`, a name that
  // plain objects inherit and that must not pass for a question.
  const spoiled = {
    stepRawValue: 1,
    orderingSelections: { 'want-to-ordering': ['커피를', '물을', '물을'] },
    quizSelections: { 'want-to-quiz-1': 9, other: 0, constructor: 1 },
    followedTargets: ['커피.'],
  };
  storage.setItem(key, JSON.stringify(spoiled));
  expect(resumed()).toEqual({ ...begun, step: 'rule', placed: { 'want-to-ordering': ['물을'] } });
});

test('a line that the device cannot play holds nobody up, the other one does', () => {
  const [first = '', second = ''] = lesson.listening.map(({ id }) => id);
  const run = { ...begun, step: 'listening' as const };
  // Only the first line is excused, so the second still needs an answer. Once it has one, here
  // option 0, the step can be left.
  expect(canGoOn(run, lesson, new Set([first]))).toBe(false);
  expect(canGoOn({ ...run, listening: { [second]: 0 } }, lesson, new Set([first]))).toBe(true);
});

test('each step waits for its work, and only the quiz for right answers', () => {
  const at = (step: GrammarRun['step'], done: Partial<GrammarRun> = {}) =>
    canGoOn({ ...begun, ...done, step }, lesson);
  expect([at('scene'), at('rule')]).toEqual([true, true]);
  const wrong = { 'want-to-choice': 0, 'want-to-transformation': 0 };
  // All three words are placed, and that is enough whatever their order; the two wrong choices
  // alone are not.
  const placed = { 'want-to-ordering': ['싶어요', '마시고', '물을'] };
  expect([at('practice', { practice: wrong }), at('practice', { practice: wrong, placed })]).toEqual([
    false,
    true,
  ]);
  expect([
    at('shadowing'),
    at('shadowing', { followed: lesson.shadowing.map(({ target }) => target) }),
  ]).toEqual([false, true]);
  const answers = (...options: number[]) =>
    Object.fromEntries(options.map((option, i) => [`want-to-quiz-${i + 1}`, option]));
  // The right ones are 1, 1 and 0.
  expect(at('quiz', { quiz: answers(1, 1) })).toBe(false);
  // Two right answers already pass, although the line above shows that the step still waits for
  // the third.
  expect(quizResult({ ...begun, quiz: answers(1, 1) }, lesson)).toMatchObject({ right: 2, passed: true });
  // The answers 1, 1, 2 hold two right ones and let the learner go on; 0, 1, 2 hold one and do
  // not.
  expect([at('quiz', { quiz: answers(1, 1, 2) }), at('quiz', { quiz: answers(0, 1, 2) })]).toEqual([
    true,
    false,
  ]);
});

test('the first answer holds, and no step lies beyond the last', () => {
  expect(choose(choose({}, 'q', 1), 'q', 2)).toEqual({ q: 1 });
  expect(move(begun, -1).step).toBe('scene');
  expect(move({ ...begun, step: 'quiz' }, 1).step).toBe('quiz');
});
