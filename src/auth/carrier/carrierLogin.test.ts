import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { agreePrivacyNetworkConsent } from '../../core/consent';
import { fakeServer } from '../../core/endpoints/fakeServer';
import { isAppActive } from '../../platform/appState';
import { oneClickKit } from '../../platform/signInKits';
import { type CarrierOwner, carrierLogin } from './carrierLogin';

let showPage: () => void = () => {};

vi.mock('../../platform/appState', () => ({ isAppActive: vi.fn(() => true) }));
vi.mock('../../platform/signInKits', () => ({
  appleKit: () => null,
  oneClickKit: vi.fn(),
  onOneClickPresented: (listener: () => void) => {
    showPage = listener;
    return () => {};
  },
}));

const cancel = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  agreePrivacyNetworkConsent();
  cancel.mockClear();
  vi.mocked(oneClickKit).mockReturnValue({ configured: true, authorize: vi.fn(), cancel });
});
afterEach(() => vi.useRealTimers());

const after = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

interface Scene {
  /** What the page comes to; without it, it stays. */
  exit?: unknown;
  configDelay?: number;
  enabled?: boolean;
}

function begin({ exit, configDelay = 0, enabled = true }: Scene = {}) {
  fakeServer(async () => {
    await after(configDelay);
    return { enabled };
  });
  const owner = {
    pageOptions: { appleAvailable: false },
    loginWithOneClick: vi.fn(() => (exit ? Promise.reject(exit) : new Promise<void>(() => {}))),
    isReady: () => true,
    onPresented: vi.fn(),
    onSignedIn: vi.fn(),
    onClose: vi.fn(),
    onFallback: vi.fn(),
  } satisfies CarrierOwner;
  const login = carrierLogin(owner);
  login.tryToStart();
  return { owner, login };
}

test.each([
  ['ONE_CLICK_GUEST', 'close'],
  ['ONE_CLICK_CANCELLED', 'close'],
  ['ONE_CLICK_WECHAT', { method: 'wechat' }],
  ['ONE_CLICK_PASSWORD', { method: 'password' }],
  ['ONE_CLICK_SWITCH', { method: 'sms', error: null }],
  ['E_CARRIER', { method: 'sms', error: '运营商繁忙' }],
])('the page left with %s leads to %o', async (code, outcome) => {
  const { owner } = begin({ exit: Object.assign(new Error('运营商繁忙'), { code }) });
  await vi.advanceTimersByTimeAsync(0);
  if (outcome === 'close') expect(owner.onClose).toHaveBeenCalledOnce();
  else expect(owner.onFallback.mock.calls).toEqual([[outcome]]);
});

test('a server that is slow or says no leaves the learner with the form', async () => {
  const { owner } = begin({ configDelay: 6000 });
  await vi.advanceTimersByTimeAsync(4999);
  expect(owner.onFallback).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(owner.onFallback.mock.calls).toEqual([[{ method: 'sms' }]]);
  expect(owner.loginWithOneClick).not.toHaveBeenCalled();

  const refused = begin({ enabled: false });
  await vi.advanceTimersByTimeAsync(0);
  expect(refused.owner.onFallback).toHaveBeenCalledWith({ method: 'sms' });
});

test('a page that does not show up in 12 seconds is called off; one that does may stay', async () => {
  const { owner } = begin();
  await vi.advanceTimersByTimeAsync(12_000);
  expect(cancel).toHaveBeenCalledOnce();
  expect(owner.onFallback.mock.calls).toEqual([[{ method: 'sms' }]]);

  const shown = begin();
  await vi.advanceTimersByTimeAsync(1000);
  showPage();
  expect(shown.owner.onPresented).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(shown.owner.onFallback).not.toHaveBeenCalled();
});

test('away while the server is asked, the app tries anew when it is back', async () => {
  const { owner, login } = begin({ configDelay: 1000 });
  vi.mocked(isAppActive).mockReturnValue(false);
  await vi.advanceTimersByTimeAsync(1000);
  expect(owner.loginWithOneClick).not.toHaveBeenCalled();
  vi.mocked(isAppActive).mockReturnValue(true);
  login.tryToStart();
  await vi.advanceTimersByTimeAsync(1000);
  expect(owner.loginWithOneClick).toHaveBeenCalledOnce();
});

test('going another way waits for the page to close, but not for ever', async () => {
  const { login } = begin();
  await vi.advanceTimersByTimeAsync(10);
  const gone = vi.fn();
  void login.leave().then(gone);
  await vi.advanceTimersByTimeAsync(2999);
  expect(cancel).toHaveBeenCalledOnce();
  expect(gone).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(gone).toHaveBeenCalledOnce();
});
