import { refreshNames } from '../api/accessToken';
import { apiClient } from '../api/apiClient';
import type { AuthUser } from '../learner';
import type { LoginResult } from '../records/account';
import { userCache } from '../userCache';
import { cachedRead } from './cachedRead';
import { getPublic, postPublic } from './publicRequest';

const newRefreshId = refreshNames('core');

/** Signing in and the account's own data. The client adds the description of this device to every body. */
export const authApi = {
  login: (request: { identifier: string; password: string }) =>
    postPublic<LoginResult>('/api/auth/login', request),
  sendSMSLoginCode: (request: { phone: string }) => postPublic<unknown>('/api/auth/sms/send', request),
  smsLogin: (request: { phone: string; code: string; languageCode: string }) =>
    postPublic<LoginResult>('/api/auth/sms/login', request),

  oneClickConfig: () => getPublic<{ enabled: boolean }>('/api/auth/one-click/config'),
  oneClickLogin: (request: { accessToken: string; languageCode: string }) =>
    postPublic<LoginResult>('/api/auth/one-click/login', request),

  appleWebConfig: (appId: string) =>
    getPublic<{ enabled: boolean }>(`/api/auth/apple/web/config?appId=${encodeURIComponent(appId)}`),
  startAppleWebLogin: (request: { appId: string }) =>
    postPublic<{ nonce: string; state: string; authorizeUrl: string }>('/api/auth/apple/web/start', request),
  completeAppleWebLogin: (request: { state: string; nonce: string; languageCode: string }) =>
    postPublic<LoginResult>('/api/auth/apple/web/login', request),

  prepareWeChatLogin: (request: { languageCode: string }) =>
    postPublic<{ appId: string; state: string; scope: string }>('/api/auth/wechat/prepare', request),
  completeWeChatLogin: (request: { code: string; state: string; languageCode: string }) =>
    postPublic<LoginResult>('/api/auth/wechat/login', request),
  sendWeChatPhoneCode: (request: { flowToken: string; phone: string }) =>
    postPublic<unknown>('/api/auth/wechat/phone/send', request),
  verifyWeChatPhone: (request: { flowToken: string; phone: string; code: string }) =>
    postPublic<LoginResult>('/api/auth/wechat/phone/verify', request),

  register: (request: { identifier: string; password: string; inviteCode?: string }) =>
    postPublic<unknown>('/api/auth/register', request),
  checkIdentifier: (request: { identifier: string }) =>
    postPublic<{ exists: boolean; message?: string }>('/api/auth/check-identifier', request),
  registerWithToken: (token: string, password: string, email: string) =>
    postPublic<unknown>('/api/auth/register-with-token', { token, password, email }),
  checkRegistrationToken: (token: string) =>
    postPublic<unknown>('/api/auth/check-registration-token', { token }),

  getUserInfo: (force = false) =>
    cachedRead<AuthUser>({
      entry: { get: () => userCache.getUserInfo(), set: (user) => userCache.setUserInfo(user) },
      force,
      send: () => apiClient.get<AuthUser>('/api/auth/info'),
      succeeded: (reply) => reply.code === 200,
    }),
  isLogin: () => apiClient.get<unknown>('/api/auth/isLogin'),

  /** Sent without the access token, because the device has already signed out by then. */
  logout: (refreshToken?: string) =>
    postPublic<unknown>('/api/auth/logout', refreshToken ? { refreshToken } : {}),

  getPasswordState: () => apiClient.get<{ hasPassword: boolean }>('/api/auth/password'),
  setPassword: (request: { currentPassword: string; newPassword: string }) =>
    apiClient.post<unknown>('/api/auth/password', request),
  setEmail: (request: { email: string; password?: string }) =>
    apiClient.post<unknown>('/api/auth/email', request),

  refreshAccessToken: (refreshToken: string, idempotencyId = newRefreshId()) =>
    postPublic<LoginResult>('/api/auth/refresh-token', { refreshToken, idempotencyId }),
  setToken: (token: string) => apiClient.setToken(token),
  clearToken: () => apiClient.clearToken(),
  setRefreshToken: (token: string) => apiClient.setRefreshToken(token),
  clearRefreshToken(): void {
    apiClient.clearRefreshToken();
    userCache.clearUserInfo();
  },
  clearUserInfoCache: () => userCache.clearUserInfo(),
};
