import { ownText } from '../../core/ownText';
import { oneClickKit, onOneClickPresented } from '../../platform/signInKits';

/** How a learner can leave the carrier's page without being signed in. */
type OneClickExit = 'cancel' | 'switch' | 'password' | 'wechat' | 'apple' | 'guest' | 'close' | 'unavailable';

const EXITS: Record<string, OneClickExit> = {
  ONE_CLICK_CANCELLED: 'cancel',
  ONE_CLICK_SWITCH: 'switch',
  ONE_CLICK_PASSWORD: 'password',
  ONE_CLICK_WECHAT: 'wechat',
  ONE_CLICK_APPLE: 'apple',
  ONE_CLICK_GUEST: 'guest',
  ONE_CLICK_CLOSE: 'close',
  ONE_CLICK_UNAVAILABLE: 'unavailable',
};

/** What the carrier's page is dressed with; whether it offers Apple is known only when it opens. */
export interface OneClickPageOptions {
  appleAvailable: boolean;
}

export const isOneClickConfigured = (): boolean => oneClickKit()?.configured === true;

/** Shows the carrier's page and resolves to its access token. */
export async function authorizeWithOneClick(
  consent: boolean,
  pageOptions: OneClickPageOptions,
): Promise<string> {
  const kit = oneClickKit();
  if (!kit?.configured || !consent) throw new Error('本机号码登录暂不可用，请使用短信登录');
  const token = await kit.authorize(consent, pageOptions);
  if (!token)
    throw new Error(
      ownText('本机号码授权失败，请重试', 'Your carrier didn’t confirm this number. Please try again.'),
    );
  return token;
}

export const cancelOneClickAuthorization = (): void => oneClickKit()?.cancel();

export const onOneClickPagePresented = onOneClickPresented;

/** Which exit the learner took, or null for a failure that must be told. */
export function oneClickCancellation(error: unknown): OneClickExit | null {
  if (typeof error !== 'object' || error === null) return null;
  const { code, message } = error as { code?: unknown; message?: unknown };
  if (typeof code === 'string' && Object.hasOwn(EXITS, code)) return EXITS[code] ?? null;
  return typeof message === 'string' && /本机号码登录暂?不可用/.test(message) ? 'unavailable' : null;
}
