import { useEffect, useState } from 'react';
import { authApi } from '../core/endpoints/authApi';
import { ownText } from '../core/ownText';
import { within } from '../core/within';
import { appleKit } from '../platform/signInKits';

const AUTHORIZE_PAGE = 'https://appleid.apple.com/auth/authorize?';
const PATIENCE_MS = 5000;
const CANCELLATIONS = ['E_APPLE_CANCELLED', 'APPLE_WEB_CANCELLED'];

export const appleAuthApplicationId = (): string | null => appleKit()?.applicationId || null;

export async function authorizeWithApple(authorizeUrl: string, state: string): Promise<{ state?: string }> {
  const kit = appleKit();
  if (!kit)
    throw new Error(
      ownText('Apple 登录组件未安装，请更新应用', 'Please update the app to sign in with Apple'),
    );
  if (!authorizeUrl.startsWith(AUTHORIZE_PAGE) || !state)
    throw new Error(
      ownText('Apple 授权参数无效，请重试', 'Apple didn’t answer as expected. Please try again.'),
    );
  const result = await kit.authorize(authorizeUrl, state);
  if (result.state !== state)
    throw new Error(ownText('Apple 登录校验已失效，请重试', 'Apple sign-in has expired. Please try again.'));
  return result;
}

export function isAppleAuthCancellation(error: unknown): boolean {
  const { code } = (error ?? {}) as { code?: string };
  return CANCELLATIONS.includes(code ?? '') || (error instanceof Error && error.message.includes('已取消'));
}

/** The server's answer, which holds for the rest of the run. */
let isEnabled: boolean | undefined;
let asking: Promise<boolean> | undefined;

async function askServer(appId: string): Promise<boolean> {
  try {
    const reply = await within(PATIENCE_MS, authApi.appleWebConfig(appId));
    if (reply?.code !== 200) return false;
    isEnabled = reply.data?.enabled === true;
    return isEnabled;
  } catch {
    return false;
  } finally {
    asking = undefined;
  }
}

/** Whether signing in with Apple may be offered. Never rejects. */
export async function fetchAppleLoginEnabled(): Promise<boolean> {
  const appId = appleAuthApplicationId();
  if (!appId) return false;
  if (isEnabled !== undefined) return isEnabled;
  asking ??= askServer(appId);
  return asking;
}

export function useAppleLoginEnabled(): boolean {
  const [enabled, setEnabled] = useState(isEnabled ?? false);
  useEffect(() => {
    let isShown = true;
    void fetchAppleLoginEnabled().then((answer) => isShown && setEnabled(answer));
    return () => {
      isShown = false;
    };
  }, []);
  return enabled;
}
