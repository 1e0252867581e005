import { expect, test } from 'vitest';
import { academyScopedStorage } from '../../core/academyProgress';
import { readThaiPilotAnswers, saveThaiPilotAnswers } from './answers';

const pilot = { id: 'thai', version: 2 };
const options = [
  { id: 'a', text: 'ไป' },
  { id: 'b', text: 'มา' },
];
const questions = ['q1', 'q2', 'q3'].map((id) => ({ id, options }));
const read = () => readThaiPilotAnswers(pilot, 'unit', questions);

test('an answer that the question no longer has reads as none', () => {
  saveThaiPilotAnswers(pilot, 'unit', { q1: 'a', q2: 'c', q3: 'b', gone: 'a' });
  expect(read()).toEqual({ q1: 'a', q3: 'b' });
});

test.each(['[1]', 'null', '7', '{"version":1}', '{"answers":null}', '{"answers":{"q1":1}}', '{'])(
  'stored answers %s read as none',
  (text) => {
    academyScopedStorage.setItem('thai:v2:answers:unit', text);
    expect(read()).toEqual({});
  },
);
