import { beforeEach, expect, test, vi } from 'vitest';
import { defaultWordPracticeSource } from '../../../core/endpoints/activeBookApi';
import { type FakeRequest, fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { practiceSession } from '../../../learning/practice/practiceSession';
import { createGameRounds } from './gameRounds';

const missed = {
  ...defaultWordPracticeSource('kr'),
  source: 'wrong_answers',
  roundSize: 2,
  minErrors: 2,
} as const;
const ALL = ['1', '2', '3'];

let source: object;
let queue: (request: FakeRequest) => unknown;
let requests: FakeRequest[];

beforeEach(() => {
  source = missed;
  queue = ({ body }) => ({
    records: ALL.filter((id) => !body.excludeWordIds?.includes(id))
      .slice(0, 2)
      .map((id) => ({ id, word: `단어${id}`, translation: `词${id}` })),
  });
  requests = fakeServer((request) => (request.method === 'GET' ? source : queue(request)));
});

function start(session: Parameters<ReturnType<typeof createGameRounds>['open']>[0] = null) {
  const leave = vi.fn();
  const rounds = createGameRounds(leave);
  rounds.open(session);
  const settled = () => vi.waitFor(() => expect(rounds.state.getState().kind).not.toBe('checking'));
  const shown = async () => {
    await settled();
    const state = rounds.state.getState();
    return state.kind === 'allowed' ? (state.round?.words.map(({ id }) => id) ?? null) : state;
  };
  return { rounds, leave, shown };
}

test('whoever practises missed words gets others in each round, until all have had their turn', async () => {
  const { rounds, shown } = start();
  rounds.checkOnce({ data: missed });
  expect(await shown()).toEqual(['1', '2']);
  expect(requests[0]?.body).not.toHaveProperty('minErrors');
  rounds.next();
  rounds.next();
  expect(await shown()).toEqual(['3']);
  rounds.next();
  expect(await shown()).toEqual(['1', '2']);
  const excluded = requests.filter(({ method }) => method === 'POST').map(({ body }) => body.excludeWordIds);
  expect(excluded).toEqual([undefined, ['1', '2'], ALL, undefined]);
  expect(requests.at(-1)?.body).toMatchObject({ minErrors: 2 });
});

test('words that were handed over are played as they are', async () => {
  const word = { id: '9', word: '물', translation: '水', classes: [] };
  const { rounds, shown } = start(practiceSession([word], 'book', undefined, 'kr'));
  rounds.checkOnce({ data: missed });
  expect(await shown()).toEqual(['9']);
  expect(requests).toEqual([]);

  const none = start(practiceSession([], 'book', undefined, 'kr'));
  none.rounds.checkOnce({ data: { ...missed, source: 'active_book' } });
  expect(await none.shown()).toBeNull();
});

test('a failure says what is wrong, and the same step is tried again', async () => {
  const { rounds, shown } = start();
  const error = new Error('网络请求失败');
  rounds.checkOnce({ error });
  expect(await shown()).toEqual({ kind: 'failed', message: '网络请求失败' });
  queue = () => ({ records: null });
  await rounds.retry({ error }, async () => ({ data: missed }));
  expect(await shown()).toMatchObject({ message: '没有符合条件的错题词，请调整筛选条件。' });
  queue = () => ({ records: [{ id: '1', word: '물', translation: '水' }] });
  await rounds.retry({ data: missed }, vi.fn());
  expect(await shown()).toEqual(['1']);

  queue = () => {
    throw refusal(500, '断开');
  };
  rounds.next();
  expect(await shown()).toMatchObject({ message: '断开' });
  queue = () => ({ records: [{ id: '2', word: '불', translation: '火' }] });
  await rounds.retry({ data: missed }, vi.fn());
  expect(await shown()).toEqual(['2']);
});

test('a round that comes after the screen was closed is dropped; another practice source ends the game', async () => {
  const closed = start();
  closed.rounds.checkOnce({ data: missed });
  closed.rounds.close();
  await new Promise((done) => setTimeout(done, 20));
  expect(closed.rounds.state.getState().kind).toBe('checking');

  const { rounds, leave, shown } = start();
  rounds.checkOnce({ data: missed });
  await shown();
  source = { ...missed, source: 'active_book' };
  rounds.next();
  await vi.waitFor(() => expect(leave).toHaveBeenCalledOnce());
});
