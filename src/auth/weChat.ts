import { ownText } from '../core/ownText';
import type { LoginResult } from '../core/records/account';
import { weChatKit } from '../platform/signInKits';

const SCOPE = 'snsapi_userinfo';
const CANCELLED = -2;

export const isWeChatLoginAvailable = (): boolean => weChatKit()?.configured === true;

export async function authorizeWithWeChat(
  appId: string,
  state: string,
  scope: string,
): Promise<{ code: string; state: string }> {
  const kit = weChatKit();
  if (!kit)
    throw new Error(
      ownText('微信登录组件未安装，请更新应用', 'Please update the app to sign in with WeChat'),
    );
  if (!kit.configured)
    throw new Error(ownText('当前应用尚未配置微信登录', 'This app doesn’t offer WeChat sign-in yet'));
  if (!/^wx[0-9a-f]{16}$/.test(appId) || !state || scope !== SCOPE) {
    throw new Error(
      ownText('微信授权参数无效，请重试', 'WeChat didn’t answer as expected. Please try again.'),
    );
  }
  const result = await kit.authorize(appId, state, scope);
  if (result.errCode === CANCELLED) throw new Error('已取消微信登录');
  if (result.errCode !== 0 || !result.code || result.state !== state) {
    throw new Error(
      result.errStr || ownText('微信授权失败，请重试', 'WeChat didn’t sign you in. Please try again.'),
    );
  }
  return { code: result.code, state };
}

/** Either a phone number is asked for and there are no tokens yet, or both tokens are there. */
export function validateWeChatLoginResponse(data: LoginResult): void {
  const { status, phoneRequired, flowToken, token, refreshToken } = data;
  if (phoneRequired) {
    if (status === 'phone_required' && flowToken && !token && !refreshToken) return;
    throw new Error(
      ownText(
        '微信手机号验证结果无效，请重新登录',
        'Your phone number couldn’t be verified. Please sign in again.',
      ),
    );
  }
  if (status !== 'authenticated' || !token || !refreshToken) {
    throw new Error(ownText('微信登录凭证不完整，请重试', 'WeChat sign-in didn’t finish. Please try again.'));
  }
}
