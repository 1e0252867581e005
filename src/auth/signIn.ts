import { academyProgress } from '../core/academyProgress';
import { mobileApiClient } from '../core/api/mobileApiClient';
import { getAppConfig } from '../core/edition';
import { authApi } from '../core/endpoints/authApi';
import type { AuthUser } from '../core/learner';
import type { LoginResult } from '../core/records/account';
import type { ApiEnvelope } from '../core/records/envelope';
import { mobileUserCache } from '../core/userCache';
import { acceptUser } from './acceptUser';
import { clearAccountData } from './accountData';
import { appleAuthApplicationId, authorizeWithApple } from './apple';
import { authorizeWithOneClick } from './oneClick';
import { normalizeChinaMobile } from './phoneNumber';
import type { SignInOperations } from './useAuth';
import { authorizeWithWeChat, validateWeChatLoginResponse } from './weChat';

/** The data of a reply that did what was asked; otherwise an error with the text to show. */
function dataOf<T>({ code, data, message }: ApiEnvelope<T>, otherwise: string): T {
  if (code === 200 && data) return data;
  throw new Error(message || otherwise);
}

function mobileNumber(phone: string): string {
  const digits = normalizeChinaMobile(phone);
  if (!digits) throw new Error('请输入有效的 11 位手机号');
  return digits;
}

const languageCode = () => getAppConfig().languageCode;

/** What an account has left behind whose session got lost on this device is nothing for the next one. */
function leaveFormerAccount(formerId: string | undefined, user: AuthUser): void {
  if (!formerId || formerId === user.id) return;
  clearAccountData();
  mobileUserCache.setUserInfo(user);
}

async function completeSignIn({ token, refreshToken }: LoginResult): Promise<void> {
  if (!token || !refreshToken) throw new Error('登录凭证不完整，请重试');
  const formerId = mobileUserCache.getUserInfo<AuthUser>()?.id;
  academyProgress.activate(null);
  await mobileApiClient.activateTokenPair(refreshToken, token);
  const user = dataOf(await authApi.getUserInfo(true), '获取用户信息失败');
  leaveFormerAccount(formerId, user);
  await acceptUser(user, { isInteractive: true });
}

function failIfGivenUp(signal?: AbortSignal): void {
  if (signal?.aborted) throw new Error('已取消本机号码登录');
}

export const signInOperations: SignInOperations = {
  async login(identifier, password) {
    await completeSignIn(dataOf(await authApi.login({ identifier, password }), '登录失败'));
  },

  async sendSMSLoginCode(phone) {
    dataOf(await authApi.sendSMSLoginCode({ phone: mobileNumber(phone) }), '验证码发送失败');
  },

  async smsLogin(phone, code) {
    const request = { phone: mobileNumber(phone), code, languageCode: languageCode() };
    await completeSignIn(dataOf(await authApi.smsLogin(request), '验证码登录失败'));
  },

  async loginWithWeChat() {
    const prepared = dataOf(
      await authApi.prepareWeChatLogin({ languageCode: languageCode() }),
      '微信登录准备失败',
    );
    const granted = await authorizeWithWeChat(prepared.appId, prepared.state, prepared.scope);
    const result = dataOf(
      await authApi.completeWeChatLogin({ ...granted, languageCode: languageCode() }),
      '微信登录失败',
    );
    validateWeChatLoginResponse(result);
    if (result.phoneRequired) return { phoneRequired: true, flowToken: result.flowToken ?? '' };
    await completeSignIn(result);
    return { phoneRequired: false };
  },

  async sendWeChatPhoneCode(flowToken, phone) {
    const request = { flowToken, phone: mobileNumber(phone) };
    dataOf(await authApi.sendWeChatPhoneCode(request), '验证码发送失败');
  },

  async verifyWeChatPhone(flowToken, phone, code) {
    const request = { flowToken, phone: mobileNumber(phone), code };
    const result = dataOf(await authApi.verifyWeChatPhone(request), '微信登录失败');
    validateWeChatLoginResponse(result);
    if (result.phoneRequired) throw new Error('手机号验证尚未完成，请重新登录');
    await completeSignIn(result);
  },

  async loginWithApple() {
    const appId = appleAuthApplicationId();
    if (!appId) throw new Error('Apple 登录组件未安装，请更新应用');
    const start = dataOf(await authApi.startAppleWebLogin({ appId }), 'Apple 登录准备失败');
    const { state, nonce } = start;
    await authorizeWithApple(start.authorizeUrl, state);
    const request = { state, nonce, languageCode: languageCode() };
    await completeSignIn(dataOf(await authApi.completeAppleWebLogin(request), 'Apple 登录失败'));
  },

  async loginWithOneClick(consent, pageOptions, signal) {
    const accessToken = await authorizeWithOneClick(consent, pageOptions);
    failIfGivenUp(signal);
    const reply = await authApi.oneClickLogin({ accessToken, languageCode: languageCode() });
    failIfGivenUp(signal);
    await completeSignIn(dataOf(reply, '本机号码登录失败'));
  },

  async register(form) {
    dataOf(await authApi.register(form), '注册失败');
    await signInOperations.login(form.identifier, form.password);
  },
};
