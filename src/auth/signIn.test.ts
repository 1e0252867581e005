import { beforeEach, expect, test, vi } from 'vitest';
import { setApiClient } from '../core/api/apiClient';
import { mobileApiClient } from '../core/api/mobileApiClient';
import { type GatewayRequest, testGateway } from '../core/api/testGateway';
import type { ApiEnvelope } from '../core/records/envelope';
import { mobileUserCache, setUserCache } from '../core/userCache';
import { appleKit, oneClickKit, weChatKit } from '../platform/signInKits';
import { fetchAppleLoginEnabled, isAppleAuthCancellation } from './apple';
import { oneClickCancellation } from './carrier/oneClick';
import { formatChinaMobileDisplay, normalizeChinaMobile } from './phoneNumber';
import { signInOperations as signIn } from './signIn';
import { authorizeWithWeChat, validateWeChatLoginResponse } from './weChat';

vi.mock('../platform/signInKits', () => ({
  weChatKit: vi.fn(() => null),
  appleKit: vi.fn(() => null),
  oneClickKit: vi.fn(() => null),
  onOneClickPresented: vi.fn(),
}));

const APP_ID = 'wx0123456789abcdef';
const SCOPE = 'snsapi_userinfo';
const PHONE = '13800138000';

beforeEach(() => {
  setApiClient(mobileApiClient);
  setUserCache(mobileUserCache);
});

/** Answers a path with its reply; a path without one is answered with success and no data. */
const server = (replies: Record<string, Partial<ApiEnvelope>>): GatewayRequest[] =>
  testGateway(({ path }) => replies[path.replace('/api/auth/', '')] ?? {});

const generation = () => mobileApiClient.getSessionGeneration();

test.each([
  ['+86 138-0013-8000', PHONE],
  ['0086 13800138000', PHONE],
  ['138001380009', PHONE],
  ['8613800138', null],
  ['12800138000', null],
  ['1380013800', null],
])('"%s" stands for the mobile number %s', (typed, number) => {
  expect(normalizeChinaMobile(typed)).toBe(number);
});

test('a number is shown in groups while it is typed', () => {
  expect(['1380', '1380013800', '', `86${PHONE}`].map(formatChinaMobileDisplay)).toEqual([
    '138 0',
    '138 0013 800',
    '',
    '138 0013 8000',
  ]);
});

test('a code is sent to a mobile number or not at all', async () => {
  const log = server({ 'sms/send': { data: { sent: true } } });
  await expect(signIn.sendSMSLoginCode('12800138000')).rejects.toThrow('请输入有效的 11 位手机号');
  expect(log).toHaveLength(0);
  await signIn.sendSMSLoginCode('+86 138 0013 8000');
  expect(log[0]?.body).toMatchObject({ phone: PHONE });
});

test.each([
  [{ code: 201, data: { token: 'a', refreshToken: 'b' } }, '登录失败'],
  [{ code: 200 }, '登录失败'],
  [{ code: 400, message: '密码不正确' }, '密码不正确'],
  [{ code: 200, data: { token: 'a' } }, '登录凭证不完整，请重试'],
])('a sign-in answered with %o fails with "%s" and stores nothing', async (reply, message) => {
  const before = generation();
  server({ login: reply });
  await expect(signIn.login('me', 'pw')).rejects.toThrow(message);
  expect(generation()).toBe(before);
});

test('WeChat may ask for a phone number before there is a session', async () => {
  const authorize = vi.fn(async (_appId: string, state: string) => ({ errCode: 0, code: 'granted', state }));
  vi.mocked(weChatKit).mockReturnValue({ configured: true, authorize });
  const asksPhone = { status: 'phone_required', phoneRequired: true, flowToken: 'flow' };
  const log = server({
    'wechat/prepare': { data: { appId: APP_ID, state: 's', scope: SCOPE } },
    'wechat/login': { data: asksPhone },
    'wechat/phone/verify': { data: asksPhone },
  });
  const before = generation();
  expect(await signIn.loginWithWeChat()).toEqual({ phoneRequired: true, flowToken: 'flow' });
  expect(log[1]?.body).toMatchObject({ code: 'granted', state: 's', languageCode: 'kr' });
  await expect(signIn.verifyWeChatPhone('flow', PHONE, '1')).rejects.toThrow(
    '手机号验证尚未完成，请重新登录',
  );
  expect(generation()).toBe(before);
});

test.each([
  [{ errCode: -2 }, '已取消微信登录'],
  [{ errCode: 0, code: 'c', state: 'foreign' }, '微信授权失败，请重试'],
  [{ errCode: 5, errStr: '版本过低' }, '版本过低'],
])('WeChat answering %o fails with "%s"', async (result, message) => {
  vi.mocked(weChatKit).mockReturnValue({ configured: true, authorize: async () => result });
  await expect(authorizeWithWeChat(APP_ID, 's', SCOPE)).rejects.toThrow(message);
});

test.each([
  [APP_ID.toUpperCase(), 's', SCOPE],
  [APP_ID, '', SCOPE],
  [APP_ID, 's', 'snsapi_base'],
])('WeChat is never opened with %s, "%s", %s', async (...parameters) => {
  const authorize = vi.fn();
  vi.mocked(weChatKit).mockReturnValue({ configured: true, authorize });
  await expect(authorizeWithWeChat(...parameters)).rejects.toThrow('微信授权参数无效，请重试');
  expect(authorize).not.toHaveBeenCalled();
});

test('WeChat gives either tokens or a phone step', () => {
  const tokens = { token: 'a', refreshToken: 'b' };
  const phone = { status: 'phone_required', phoneRequired: true, flowToken: 'f' } as const;
  validateWeChatLoginResponse(phone);
  validateWeChatLoginResponse({ status: 'authenticated', ...tokens });
  expect(() => validateWeChatLoginResponse({ ...phone, token: 'a' })).toThrow(
    '微信手机号验证结果无效，请重新登录',
  );
  expect(() => validateWeChatLoginResponse({ status: 'authenticated', token: 'a' })).toThrow(
    '微信登录凭证不完整，请重试',
  );
});

test('a carrier sign-in given up while the server answers stores nothing', async () => {
  vi.mocked(oneClickKit).mockReturnValue({ configured: true, authorize: async () => 'carrier', cancel() {} });
  const learner = new AbortController();
  testGateway(() => {
    learner.abort();
    return { data: { token: 'a', refreshToken: 'b' } };
  });
  const before = generation();
  await expect(signIn.loginWithOneClick(true, { appleAvailable: false }, learner.signal)).rejects.toThrow(
    '已取消本机号码登录',
  );
  expect(generation()).toBe(before);
  await expect(signIn.loginWithOneClick(false, { appleAvailable: false })).rejects.toThrow(
    '本机号码登录暂不可用，请使用短信登录',
  );
});

test.each([
  [{ code: 'ONE_CLICK_SWITCH' }, 'switch'],
  [new Error('本机号码登录不可用'), 'unavailable'],
  [new Error('本机号码登录暂不可用，请使用短信登录'), 'unavailable'],
  [{ code: 'toString' }, null],
  ['ONE_CLICK_SWITCH', null],
])('leaving the carrier’s page with %o means %s', (error, exit) => {
  expect(oneClickCancellation(error)).toBe(exit);
});

test('whether Apple is offered is asked once at a time, until the server has answered', async () => {
  expect(await fetchAppleLoginEnabled()).toBe(false);
  vi.mocked(appleKit).mockReturnValue({ applicationId: 'com norva', authorize: async () => ({}) });
  let reply: Partial<ApiEnvelope> = { code: 500 };
  const log = testGateway(() => reply);
  const ask = () => Promise.all([fetchAppleLoginEnabled(), fetchAppleLoginEnabled()]);
  expect(await ask()).toEqual([false, false]);
  reply = { data: { enabled: true } };
  expect(await ask()).toEqual([true, true]);
  expect(await ask()).toEqual([true, true]);
  expect(log.map(({ path }) => path)).toEqual(Array(2).fill('/api/auth/apple/web/config?appId=com%20norva'));
});

test('leaving Apple’s page is no failure to tell', () => {
  const leaving = [{ code: 'E_APPLE_CANCELLED' }, { code: 'APPLE_WEB_CANCELLED' }, new Error('已取消')];
  expect(leaving.map(isAppleAuthCancellation)).toEqual([true, true, true]);
  expect([null, new Error('Down')].map(isAppleAuthCancellation)).toEqual([false, false]);
});
