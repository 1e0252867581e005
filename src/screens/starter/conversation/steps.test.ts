import { expect, test } from 'vitest';
import { storage } from '../../../core/storage/storage';
import {
  choose,
  conversationKey,
  freshConversation,
  moveStep,
  readConversation,
  writeConversation,
} from './steps';

const KEY = conversationKey('kr', 'core', 'kr_s1_l01');

test('a lesson that was left half-way opens at its step, with the first choice of each question', () => {
  let run = freshConversation;
  for (let step = 0; step < 3; step++) run = moveStep(run, 'kr', 1);
  run = choose(choose(run, 'e1', 2), 'e1', 0);
  writeConversation(KEY, run);
  expect(readConversation(KEY, 'kr')).toEqual({
    step: 'listen',
    sceneRevealed: false,
    listenSelections: { e1: 2 },
  });
});

test.each([
  ['null'],
  ['[]'],
  ['{"masteredIDs":5}'],
  ['{"version":2,"step":"recap"}'],
  ['{"version":3,"step":"vocabulary","listenSelections":{"e1":"x"}}'],
])('%s opens a Korean lesson at its start', (text) => {
  storage.setItem(KEY, text);
  expect(readConversation(KEY, 'kr')).toEqual(freshConversation);
});
