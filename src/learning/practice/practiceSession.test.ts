import { expect, test } from 'vitest';
import { useCurrentUiLocale } from '../../core/currentUiLocale';
import { useLearner } from '../../core/learner';
import type { ClassroomWord } from '../../core/records/word';
import { toPracticeWord } from '../forms/toPracticeWord';
import { peekPracticeSession, setPracticeSession, takePracticeSession } from './practiceSession';

const word = (more: Partial<ClassroomWord>) =>
  ({ id: '1', word: '물', translation: '', classes: [], ...more }) as ClassroomWord;

test('a game takes the newest list, once, and each word has a meaning', () => {
  setPracticeSession([word({ translation: '水' })], 'book', undefined, 'kr');
  const earlier = peekPracticeSession()?.roundId;
  setPracticeSession([word({ explanation: 'water' }), word({})], undefined, 'wrong_answers', 'kr');
  const session = takePracticeSession();
  expect(session?.words.map(({ translation }) => translation)).toEqual(['water', '暂无释义']);
  expect(session?.roundId).not.toBe(earlier);
  useCurrentUiLocale.setState({ locale: 'en' });
  expect(toPracticeWord(word({})).translation).toBe('No meaning yet');
  useCurrentUiLocale.setState({ locale: 'zh-CN' });
  expect(takePracticeSession()).toBeNull();
});

test('words that nobody took are not for the next learner', () => {
  const signIn = (id: string) => useLearner.setState({ status: 'authenticated', user: { id } });
  signIn('1');
  setPracticeSession([word({})], undefined, undefined, 'kr');
  signIn('2');
  expect(peekPracticeSession()).toBeNull();
  expect(takePracticeSession()).toBeNull();
  signIn('1');
  expect(takePracticeSession()).toBeNull();
});
