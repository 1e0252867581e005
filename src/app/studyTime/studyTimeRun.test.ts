import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const calls: string[] = [];
const server = vi.hoisted(() => ({ ids: 0, alive: true, started: Promise.resolve() }));
vi.mock('../../core/endpoints/studyTime', () => ({
  startStudyTime: async (module: string, language: string) => {
    const id = `s${++server.ids}`;
    calls.push(`start ${id} ${module} ${language}`);
    await server.started;
    return id;
  },
  heartbeatStudyTime: async (id: string) => {
    calls.push(`beat ${id}`);
    return server.alive;
  },
  endStudyTime: async (id: string) => void calls.push(`end ${id}`),
}));

const { runStudyTime } = await import('./studyTimeRun');
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  vi.useFakeTimers();
  calls.length = 0;
  Object.assign(server, { ids: 0, alive: true, started: Promise.resolve() });
});
afterEach(() => void vi.useRealTimers());

test('a session beats, is taken up again when it was lost, and ends with the screen', async () => {
  const stop = runStudyTime('7', 'flip', 'kr');
  await pass(50_000);
  server.alive = false;
  await pass(50_000);
  stop();
  await pass(100_000);
  expect(calls).toEqual(['start s1 flip kr', 'beat s1', 'beat s1', 'start s2 flip kr', 'end s2']);
});

test('a long session is renewed', async () => {
  const stop = runStudyTime('7', 'flip', 'kr');
  await pass(1_500_000);
  expect(calls.slice(-2)).toEqual(['end s1', 'start s2 flip kr']);
  stop();
});

test('a session that starts after the learner has left is ended at once', async () => {
  let answer = () => {};
  server.started = new Promise((resolve) => {
    answer = resolve;
  });
  runStudyTime('7', 'flip', 'kr')();
  answer();
  await pass(0);
  expect(calls).toEqual(['start s1 flip kr', 'end s1']);
});
