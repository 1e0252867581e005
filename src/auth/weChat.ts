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
  if (!kit) throw new Error('微信登录组件未安装，请更新应用');
  if (!kit.configured) throw new Error('当前应用尚未配置微信登录');
  if (!/^wx[0-9a-f]{16}$/.test(appId) || !state || scope !== SCOPE) {
    throw new Error('微信授权参数无效，请重试');
  }
  const result = await kit.authorize(appId, state, scope);
  if (result.errCode === CANCELLED) throw new Error('已取消微信登录');
  if (result.errCode !== 0 || !result.code || result.state !== state) {
    throw new Error(result.errStr || '微信授权失败，请重试');
  }
  return { code: result.code, state };
}

/** Either a phone number is asked for and there are no tokens yet, or both tokens are there. */
export function validateWeChatLoginResponse(data: LoginResult): void {
  const { status, phoneRequired, flowToken, token, refreshToken } = data;
  if (phoneRequired) {
    if (status === 'phone_required' && flowToken && !token && !refreshToken) return;
    throw new Error('微信手机号验证结果无效，请重新登录');
  }
  if (status !== 'authenticated' || !token || !refreshToken) {
    throw new Error('微信登录凭证不完整，请重试');
  }
}
