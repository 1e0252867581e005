import { hasPrivacyNetworkConsent } from '../../core/consent';
import { authApi } from '../../core/endpoints/authApi';
import { within } from '../../core/within';
import { isAppActive } from '../../platform/appState';
import { fetchAppleLoginEnabled } from '../apple';
import type { SignInOperations } from '../useAuth';
import type { CarrierFallback } from './carrierFallback';
import {
  cancelOneClickAuthorization,
  isOneClickConfigured,
  type OneClickPageOptions,
  oneClickCancellation,
  onOneClickPagePresented,
} from './oneClick';

const CONFIG_PATIENCE_MS = 5000;
const PAGE_PATIENCE_MS = 12_000;
const GOODBYE_PATIENCE_MS = 3000;

export interface CarrierOwner {
  loginWithOneClick: SignInOperations['loginWithOneClick'];
  pageOptions: OneClickPageOptions;
  /** The place where the carrier's page belongs is open and in front. */
  isReady(): boolean;
  onPresented(): void;
  onSignedIn(): void;
  onClose(): void;
  onFallback(fallback: CarrierFallback): void;
}

async function isOfferedByServer(): Promise<boolean> {
  const asking = authApi.oneClickConfig().catch(() => null);
  const reply = await within(CONFIG_PATIENCE_MS, asking);
  return reply?.code === 200 && reply.data?.enabled === true;
}

/** Where the learner goes on after the carrier's page: to the form, or away (null). */
function fallbackFor(error: unknown): CarrierFallback | null {
  const exit = oneClickCancellation(error);
  if (exit === 'cancel' || exit === 'close' || exit === 'guest') return null;
  if (exit === 'password' || exit === 'wechat' || exit === 'apple') return { method: exit };
  const text = exit === null && error instanceof Error ? error.message : '';
  return { method: 'sms', error: text || null };
}

/** One try to sign in with the number of this phone, from the first question to the carrier's page and out of it. */
export function carrierLogin(owner: CarrierOwner) {
  const abortion = new AbortController();
  let isStarted = false;
  let isOver = false;
  let isPageAsked = false;
  let watchdog: ReturnType<typeof setTimeout> | undefined;
  let attempt: Promise<void> = Promise.resolve();

  const forgetPresented = onOneClickPagePresented(() => {
    clearTimeout(watchdog);
    if (!isOver && isPageAsked) owner.onPresented();
  });

  /** After this the owner hears nothing more. */
  function end(): void {
    if (isOver) return;
    isOver = true;
    abortion.abort();
    clearTimeout(watchdog);
    if (isPageAsked) cancelOneClickAuthorization();
  }

  function onFailure(error: unknown): void {
    const fallback = fallbackFor(error);
    if (fallback) owner.onFallback(fallback);
    else owner.onClose();
  }

  async function askForPage(): Promise<void> {
    const [isOffered, withApple] = await Promise.all([isOfferedByServer(), fetchAppleLoginEnabled()]);
    if (isOver) return;
    if (!isOffered) return owner.onFallback({ method: 'sms' });
    if (!isAppActive()) {
      // Starts again when the learner returns to the app.
      isStarted = false;
      return;
    }
    owner.pageOptions.appleAvailable = withApple;
    isPageAsked = true;
    try {
      await owner.loginWithOneClick(hasPrivacyNetworkConsent(), owner.pageOptions, abortion.signal);
      if (!isOver) owner.onSignedIn();
    } catch (error) {
      if (!isOver) onFailure(error);
    } finally {
      isPageAsked = false;
    }
  }

  async function run(): Promise<void> {
    if (!isOneClickConfigured()) return owner.onFallback({ method: 'sms' });
    watchdog = setTimeout(() => {
      end();
      owner.onFallback({ method: 'sms' });
    }, PAGE_PATIENCE_MS);
    await askForPage();
    clearTimeout(watchdog);
  }

  return {
    /** Begins as soon as everything is in place; asked again at every change that may matter. */
    tryToStart(): void {
      if (isOver || isStarted || !owner.isReady() || !hasPrivacyNetworkConsent() || !isAppActive()) return;
      isStarted = true;
      attempt = run();
    },

    isPageAsked: () => isPageAsked,

    /** Closes the carrier's page and waits for that, but not for ever: some kits never report it. */
    async leave(): Promise<void> {
      const page = isPageAsked ? attempt : undefined;
      end();
      await within(GOODBYE_PATIENCE_MS, page);
    },

    dispose(): void {
      end();
      forgetPresented();
    },
  };
}
