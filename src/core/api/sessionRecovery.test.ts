import { beforeEach, expect, test, vi } from 'vitest';
import type { AuthUser } from '../learner';
import { isSessionRejected, SessionRecoveryStore } from './sessionRecovery';

const DAY = 24 * 60 * 60 * 1000;
const LEARNER = { id: '7' };

const secrets = new Map<string, string>();
const store = {
  getItem: async (service: string) => secrets.get(service) ?? null,
  setItem: async (service: string, secret: string) => void secrets.set(service, secret),
  removeItem: async (service: string) => void secrets.delete(service),
};
let now = 0;
const recovery = new SessionRecoveryStore(
  store,
  (text) => `hash of ${text}`,
  () => now,
);

beforeEach(() => {
  secrets.clear();
  now = 1_700_000_000_000;
});

test.each([
  ['at once', 0, LEARNER, true],
  ['after 30 days', 30 * DAY, LEARNER, true],
  ['a moment later', 30 * DAY + 1, LEARNER, false],
  ['with the clock set back', -1, LEARNER, false],
  ['without a readable id', 0, { id: '  ' }, false],
  ['with a number for an id', 0, { id: 7 as unknown as string }, false],
])('a verified learner is known %s: %s ms, %o', async (_name, later, user, isKnown) => {
  await recovery.saveVerifiedUser('token', user);
  now += later;
  expect(await recovery.user('token')).toEqual(isKnown ? user : null);
});

test('the snapshot belongs to one session and moves with its token', async () => {
  await recovery.saveVerifiedUser('old', LEARNER);
  await recovery.saveVerifiedUser('old', {} as AuthUser);
  now += DAY;
  await recovery.rotate('old', 'new');
  expect(await recovery.user('old')).toBeNull();
  expect(await recovery.snapshot('new')).toMatchObject({ user: LEARNER, verifiedAt: now - DAY });
  expect([...secrets.values()].join()).not.toContain('"new"');
  const dated = { tokenHash: 'hash of new', user: LEARNER, verifiedAt: `${now}` };
  for (const unreadable of ['{broken', JSON.stringify(dated)]) {
    secrets.set('auth-user-snapshot:v1', unreadable);
    expect(await recovery.user('new')).toBeNull();
  }
});

test('an unfinished refresh keeps its id until it is done or another token is refreshed', async () => {
  const makeId = vi.fn().mockReturnValueOnce('first').mockReturnValueOnce('second').mockReturnValue('third');
  expect(await recovery.refreshAttempt('a', makeId)).toBe('first');
  expect(await recovery.refreshAttempt('a', makeId)).toBe('first');
  expect(await recovery.refreshAttempt('b', makeId)).toBe('second');
  await recovery.clearAttempt();
  expect(await recovery.refreshAttempt('b', makeId)).toBe('third');
});

test.each([
  [{ code: 401 }, true],
  [{ code: 200, errorCode: 'SESSION_REVOKED' }, true],
  [{ code: 403 }, false],
  [{ code: 500, errorCode: 'BFF_UNAVAILABLE' }, false],
])('%o ends the session: %s', (reply, rejected) => {
  expect(isSessionRejected({ data: null, message: '', ...reply })).toBe(rejected);
});
