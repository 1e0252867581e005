/*
 * Checks when a learner may leave the practice and speaking steps.
 */
import { expect, test } from 'vitest';
import type { SpecialtyLesson } from '../../../courses/specialty/lesson';
import { canGoOn, move, startRun } from './specialtyRun';

/**
 * Holds just the fields that `canGoOn` reads, hence the cast.
 */
const lesson = {
  id: 'x-01',
  quiz: { answerIndex: 1 },
  drills: [{ answerIndex: 0 }],
  examples: [{ id: 'x01-1' }],
} as unknown as SpecialtyLesson;

// Option 1 is right in the quiz. `soundChange` demands it, `pitchAccent` takes any choice; the
// drill needs an answer, right or not.
test.each([
  ['soundChange', { 'x-01': 1, 'x-01#0': 2 }, true],
  ['soundChange', { 'x-01': 0, 'x-01#0': 0 }, false],
  ['pitchAccent', { 'x-01': 0, 'x-01#0': 2 }, true],
  ['pitchAccent', { 'x-01': 1 }, false],
])('%s after the answers %j', (kind, answers, isOpen) => {
  expect(canGoOn(lesson, { ...startRun, step: 'practice', answers }, kind)).toBe(isOpen);
});

test('the lesson ends when every example was said aloud', () => {
  // Two moves lead from `understand` to `speak`.
  const run = move(move(startRun, 1), 1);
  expect(canGoOn(lesson, run, 'tone')).toBe(false);
  expect(canGoOn(lesson, { ...run, shadowed: ['x01-1'] }, 'tone')).toBe(true);
});
