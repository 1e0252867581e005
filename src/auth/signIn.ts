import { academyProgress } from '../core/academyProgress';
import { mobileApiClient } from '../core/api/mobileApiClient';
import { getAppConfig } from '../core/edition';
import { authApi } from '../core/endpoints/authApi';
import { ownText } from '../core/ownText';
import type { LoginResult } from '../core/records/account';
import { type ApiEnvelope, readableMessage } from '../core/records/envelope';
import { appleAuthApplicationId, authorizeWithApple } from './apple';
import { authorizeWithOneClick } from './carrier/oneClick';
import { normalizeChinaMobile } from './phoneNumber';
import { acceptUser } from './session/acceptUser';
import { session } from './session/sessionState';
import type { SignInOperations } from './useAuth';
import { authorizeWithWeChat, validateWeChatLoginResponse } from './weChat';

/** The data of a reply that did what was asked; otherwise an error with the text to show. */
function dataOf<T>(reply: ApiEnvelope<T>, otherwise: string): T {
  if (reply.code === 200 && reply.data) return reply.data;
  throw new Error(readableMessage(reply) || otherwise);
}

function mobileNumber(phone: string): string {
  const digits = normalizeChinaMobile(phone);
  if (!digits) throw new Error(ownText('请输入有效的 11 位手机号', 'Enter a valid 11-digit mobile number'));
  return digits;
}

const languageCode = () => getAppConfig().languageCode;

async function completeSignIn({ token, refreshToken }: LoginResult): Promise<void> {
  if (!token || !refreshToken)
    throw new Error(ownText('登录凭证不完整，请重试', 'Sign-in didn’t finish. Please try again.'));
  academyProgress.activate(null);
  session.bringAlong.announce();
  await mobileApiClient.activateTokenPair(refreshToken, token);
  const user = dataOf(
    await authApi.getUserInfo(true),
    ownText('获取用户信息失败', 'Couldn’t load your account'),
  );
  await acceptUser(user, { isInteractive: true });
}

function failIfGivenUp(signal?: AbortSignal): void {
  if (signal?.aborted) throw new Error('已取消本机号码登录');
}

export const signInOperations: SignInOperations = {
  async login(identifier, password) {
    await completeSignIn(
      dataOf(await authApi.login({ identifier, password }), ownText('登录失败', 'Couldn’t sign you in')),
    );
  },

  async sendSMSLoginCode(phone) {
    dataOf(
      await authApi.sendSMSLoginCode({ phone: mobileNumber(phone) }),
      ownText('验证码发送失败', 'Couldn’t send the code'),
    );
  },

  async smsLogin(phone, code) {
    const request = { phone: mobileNumber(phone), code, languageCode: languageCode() };
    await completeSignIn(
      dataOf(
        await authApi.smsLogin(request),
        ownText('验证码登录失败', 'Couldn’t sign you in with this code'),
      ),
    );
  },

  async loginWithWeChat() {
    const prepared = dataOf(
      await authApi.prepareWeChatLogin({ languageCode: languageCode() }),
      ownText('微信登录准备失败', 'WeChat sign-in isn’t ready. Please try again.'),
    );
    const granted = await authorizeWithWeChat(prepared.appId, prepared.state, prepared.scope);
    const result = dataOf(
      await authApi.completeWeChatLogin({ ...granted, languageCode: languageCode() }),
      ownText('微信登录失败', 'Couldn’t sign you in with WeChat'),
    );
    validateWeChatLoginResponse(result);
    if (result.phoneRequired) return { phoneRequired: true, flowToken: result.flowToken ?? '' };
    await completeSignIn(result);
    return { phoneRequired: false };
  },

  async sendWeChatPhoneCode(flowToken, phone) {
    const request = { flowToken, phone: mobileNumber(phone) };
    dataOf(await authApi.sendWeChatPhoneCode(request), ownText('验证码发送失败', 'Couldn’t send the code'));
  },

  async verifyWeChatPhone(flowToken, phone, code) {
    const request = { flowToken, phone: mobileNumber(phone), code };
    const result = dataOf(
      await authApi.verifyWeChatPhone(request),
      ownText('微信登录失败', 'Couldn’t sign you in with WeChat'),
    );
    validateWeChatLoginResponse(result);
    if (result.phoneRequired)
      throw new Error(
        ownText(
          '手机号验证尚未完成，请重新登录',
          'Your phone number isn’t verified yet. Please sign in again.',
        ),
      );
    await completeSignIn(result);
  },

  async loginWithApple() {
    const appId = appleAuthApplicationId();
    if (!appId)
      throw new Error(
        ownText('Apple 登录组件未安装，请更新应用', 'Please update the app to sign in with Apple'),
      );
    const start = dataOf(
      await authApi.startAppleWebLogin({ appId }),
      ownText('Apple 登录准备失败', 'Apple sign-in isn’t ready. Please try again.'),
    );
    const { state, nonce } = start;
    await authorizeWithApple(start.authorizeUrl, state);
    const request = { state, nonce, languageCode: languageCode() };
    await completeSignIn(
      dataOf(
        await authApi.completeAppleWebLogin(request),
        ownText('Apple 登录失败', 'Couldn’t sign you in with Apple'),
      ),
    );
  },

  async loginWithOneClick(consent, pageOptions, signal) {
    const accessToken = await authorizeWithOneClick(consent, pageOptions);
    failIfGivenUp(signal);
    const reply = await authApi.oneClickLogin({ accessToken, languageCode: languageCode() });
    failIfGivenUp(signal);
    await completeSignIn(dataOf(reply, ownText('本机号码登录失败', 'Couldn’t sign you in with this number')));
  },

  async register(form) {
    dataOf(await authApi.register(form), ownText('注册失败', 'Couldn’t create your account'));
    await signInOperations.login(form.identifier, form.password);
  },
};
