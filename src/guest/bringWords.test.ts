import { beforeEach, expect, test, vi } from 'vitest';
import { academyProgress } from '../core/academyProgress';
import { setApiClient } from '../core/api/apiClient';
import { mobileApiClient } from '../core/api/mobileApiClient';
import { testGateway } from '../core/api/testGateway';
import { broughtWords } from '../core/broughtWords';
import { storage } from '../core/storage/storage';
import { bringGuestWords } from './bringWords';
import { preloadGuestContent } from './guestContent';
import { rateStarterGuestWord, setStarterGuestMastered, starterGuestProgress } from './starterProgress';

vi.mock('../data/outlines/words', async () => (await import('./builtInWordsFixture')).builtInWords('kr', 30));

const RATE = '/api/classroom/rate-word';
const id = (n: number) => `word${String(n).padStart(6, '0')}`;

beforeEach(async () => {
  setApiClient(mobileApiClient);
  storage.clear();
  await preloadGuestContent();
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 0, 10, 9) });
  for (let n = 1; n <= 12; n++) rateStarterGuestWord(id(n), n % 3);
  vi.setSystemTime(new Date(2026, 0, 12, 9));
  rateStarterGuestWord(id(1), 2);
  setStarterGuestMastered(id(20), true);
  return () => vi.useRealTimers();
});

/** A server whose learner has begun so many words of the book; it breaks down after some requests. */
function server({ learnedWords = 0, answers = Number.POSITIVE_INFINITY } = {}) {
  let left = answers;
  return testGateway(({ path }) => {
    if (path === '/api/book/user-books') return { data: [{ id: 'krStarter001', learnedWords }] };
    left -= 1;
    return left < 0 ? { code: 500 } : {};
  });
}
function bring(account: string): Promise<void> {
  academyProgress.activate(account);
  return bringGuestWords(account);
}

test('the first new account gets each word once, also after a lost connection, and no other one does', async () => {
  const first = server({ answers: 5 });
  await bring('7');
  const reached = first.filter(({ path }) => path === RATE).slice(0, 5);
  storage.clearUserScoped();

  const nobodys = server();
  await bring('8');
  await broughtWords.send();
  expect(nobodys).toEqual([]);

  const second = server();
  await bring('7');
  await broughtWords.send();
  const rated = [...reached, ...second.filter(({ path }) => path === RATE)].map(({ body }) => body);
  expect(rated.map(({ wordId }) => wordId).sort()).toEqual(Array.from({ length: 12 }, (_, n) => id(n + 1)));
  expect(rated.find(({ wordId }) => wordId === id(1))).toMatchObject({ rating: 2, answeredOn: '2026-01-12' });
  expect(rated.find(({ wordId }) => wordId === id(3))).toMatchObject({ rating: 0, answeredOn: '2026-01-10' });
  const marked = second.filter(({ path }) => path.endsWith('/mastery')).map(({ body }) => body);
  expect(marked).toMatchObject([{ wordId: id(20), mastered: true }]);

  expect(broughtWords.waiting()).toEqual([]);
  expect(Object.keys(starterGuestProgress())).toHaveLength(13);
});

test('an account that has begun the book keeps its own progress, and the words wait for a new one', async () => {
  const log = server({ learnedWords: 3 });
  await bring('7');
  expect(log.map(({ path }) => path)).toEqual(['/api/book/user-books']);
  const next = server();
  await bring('8');
  expect(next.filter(({ path }) => path === RATE)).toHaveLength(12);
});
