import * as v from 'valibot';
import { expect, test } from 'vitest';
import { storage } from '../../core/storage/storage';
import { readSnapshot, removeSnapshot, writeSnapshot } from './snapshot';

const lesson = v.object({
  step: v.fallback(v.number(), 0),
  answers: v.fallback(v.record(v.string(), v.number()), {}),
});

test('a lesson goes on where it was left, until its snapshot is removed', () => {
  expect(readSnapshot('lesson', lesson)).toBeNull();
  writeSnapshot('lesson', { step: 2, answers: { q1: 1 } });
  expect(readSnapshot('lesson', lesson)).toEqual({ step: 2, answers: { q1: 1 } });
  removeSnapshot('lesson');
  expect(readSnapshot('lesson', lesson)).toBeNull();
});

test.each([
  ['{"step":"2","answers":{"q1":1}}', { step: 0, answers: { q1: 1 } }],
  ['{"step":2,"answers":{"q1":null}}', { step: 2, answers: {} }],
  ['{"step":2', { step: 0, answers: {} }],
  ['5', { step: 0, answers: {} }],
])('a snapshot stored as %s reads as %j', (text, read) => {
  storage.setItem('lesson', text);
  expect(readSnapshot('lesson', lesson)).toEqual(read);
});
