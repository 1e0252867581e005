import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GuestAuthFlow, useAuthFlowNavigation } from '../guest/authFlow';
import { renderSignIn } from '../renderSignIn';
import { OTPScreen } from './OTPScreen';

beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => void vi.useRealTimers());

let navigate: ReturnType<typeof useAuthFlowNavigation>['navigate'];
function Start() {
  navigate = useAuthFlowNavigation().navigate;
  return null;
}

function open(session = {}, params = {}) {
  const page = <GuestAuthFlow>{({ name }) => (name === 'OTP' ? <OTPScreen /> : <Start />)}</GuestAuthFlow>;
  const auth = renderSignIn(page, session);
  act(() => navigate('OTP', { phone: '13800138000', ...params }));
  return auth;
}

const type = (value: string) => fireEvent.change(screen.getByLabelText('验证码'), { target: { value } });
const boxes = () => screen.getByRole('button', { name: '验证码输入区' }).textContent;

test('a pasted code is checked once, and a wrong one makes room for the next', async () => {
  const smsLogin = vi.fn(() => Promise.reject(new Error('验证码不正确')));
  open({ smsLogin });
  type('12-34-56-78');
  fireEvent.click(screen.getByRole('button', { name: '验证并登录' }));
  expect(smsLogin.mock.calls).toEqual([['13800138000', '123456']]);
  await screen.findByText('验证码不正确');
  expect(boxes()).toBe('');
  expect(document.activeElement).toBe(screen.getByLabelText('验证码'));
  type('1');
  expect(screen.queryByText('验证码不正确')).toBeNull();
});

test('a new code can be had after a minute, at once again when sending it fails', async () => {
  const sendSMSLoginCode = vi.fn(async () => {}).mockRejectedValueOnce(new Error('短信服务繁忙'));
  open({ sendSMSLoginCode });
  fireEvent.click(screen.getByRole('button', { name: '60s 后可重发' }));
  expect(sendSMSLoginCode).not.toHaveBeenCalled();
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  await pass(60_000);
  const resend = () => fireEvent.click(screen.getByRole('button', { name: '重新发送验证码' }));
  resend();
  await pass(10);
  screen.getByText('短信服务繁忙');
  resend();
  await pass(10);
  screen.getByText('60s 后可重发');
  expect(sendSMSLoginCode).toHaveBeenCalledTimes(2);
});

test('with a WeChat sign-in under way the code completes that one', async () => {
  const { verifyWeChatPhone, smsLogin } = open({}, { wechatFlowToken: 'flow' });
  expect(screen.queryByRole('button', { name: '密码登录' })).toBeNull();
  type('246810');
  await waitFor(() => expect(verifyWeChatPhone).toHaveBeenCalledWith('flow', '13800138000', '246810'));
  expect(smsLogin).not.toHaveBeenCalled();
});
