import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sendWithin } from './httpsRequest';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const request = { url: 'https://api.example/a', method: 'GET', headers: {} };

/** Never answers, and ends like the browser's when it is told to stop. */
const silence = (_url: string, { signal }: RequestInit) =>
  new Promise<Response>((_resolve, reject) => {
    signal?.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')));
  });

test('a server that stays silent is a failure, not somebody’s abort', async () => {
  const reply = expect(sendWithin(request, silence)).rejects.toThrow(new TypeError('Timed out'));
  await vi.advanceTimersByTimeAsync(30_000);
  await reply;
});

test('the caller’s abort stays one', async () => {
  const caller = new AbortController();
  const reply = expect(sendWithin({ ...request, signal: caller.signal }, silence)).rejects.toMatchObject({
    name: 'AbortError',
  });
  caller.abort();
  await reply;
});
