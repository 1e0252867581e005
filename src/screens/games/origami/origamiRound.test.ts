import { expect, test } from 'vitest';
import { goOn, NEW_ROUND, noteAnswer, type OrigamiRound, resultsOf, score } from './origamiRound';

const words = [
  { id: '1', word: '물', translation: '水' },
  { id: '2', word: '불', translation: '火' },
  { id: '3', word: '산', translation: '山' },
];
const write = (round: OrigamiRound, texts: (string | null)[]) =>
  texts.reduce((now, text, i) => {
    const changes = text === null ? { unread: true } : { text };
    return goOn(noteAnswer(now, words[i]?.id ?? '', changes), texts.length);
  }, round);

test('both sides of every word are written, and a word counts when both are right', () => {
  const second = write(NEW_ROUND, ['물', '불', '강']);
  expect(second).toMatchObject({ phase: 'testMeaning', index: 0 });
  const round = write(second, ['水', '', '山']);
  expect(round.phase).toBe('verify');
  expect(score(round, words)).toEqual({ correct: 4, wrong: 2, accuracy: 67 });
  expect(resultsOf(round, words).map(({ isCorrect }) => isCorrect)).toEqual([true, false, false]);
});

test('ink that nobody could read counts neither for nor against the learner', () => {
  const round = write(write(NEW_ROUND, ['물', null, '산']), ['水', '火', '山']);
  expect(score(round, words)).toEqual({ correct: 5, wrong: 0, accuracy: 100 });
  expect(resultsOf(round, words).map(({ wordId }) => wordId)).toEqual(['1', '3']);
  const unread = write(write(NEW_ROUND, [null]), [null]);
  expect(score(unread, words.slice(0, 1)).accuracy).toBeNull();
});
