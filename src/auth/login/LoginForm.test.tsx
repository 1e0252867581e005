import { fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { agreePrivacyNetworkConsent } from '../../core/consent';
import type { CarrierFallback } from '../carrier/carrierFallback';
import { GuestAuthModal } from '../guest/GuestAuthModal';
import { renderSignIn } from '../renderSignIn';

vi.mock('../../platform/signInKits', () => ({
  weChatKit: () => ({ configured: true }),
  appleKit: () => null,
  oneClickKit: () => null,
}));

const button = (name: string) => screen.getByRole('button', { name });
const agree = () => userEvent.click(screen.getByRole('checkbox'));
const open = (fallback: CarrierFallback, session = {}) =>
  renderSignIn(<GuestAuthModal fallback={fallback} />, session);

test.each([
  ['1380013', '138 0013', '还差 4 位', false],
  ['+86 138 0013 8000', '138 0013 8000', '号码格式正确', true],
  ['12345678901', '123 4567 8901', '号码格式正确', false],
  ['138001380009', '138 0013 8000', '号码格式正确', true],
])('the number "%s" shows as "%s" with "%s"', async (typed, shown, hint, isValid) => {
  open({ method: 'sms' });
  const field = screen.getByLabelText<HTMLInputElement>('手机号');
  fireEvent.change(field, { target: { value: typed } });
  expect(field.value).toBe(shown);
  screen.getByText(hint);
  expect(button('获取验证码').getAttribute('aria-disabled')).toBe(isValid ? null : 'true');
});

test('no code is sent before the terms are accepted; then the code is asked for', async () => {
  const { sendSMSLoginCode } = open({ method: 'sms' });
  fireEvent.change(screen.getByLabelText('手机号'), { target: { value: '13800138000' } });
  await userEvent.click(button('获取验证码'));
  screen.getByRole('dialog', { name: '请先同意协议' });
  expect(sendSMSLoginCode).not.toHaveBeenCalled();
  await userEvent.click(button('好'));
  await agree();
  await userEvent.click(button('获取验证码'));
  await screen.findByText('验证码 · 发送至 138****8000');
  expect(sendSMSLoginCode).toHaveBeenCalledWith('13800138000');
});

test('a password goes out as it was typed, and a failure is told until something is typed', async () => {
  const login = vi.fn(() => Promise.reject(new Error('账号或密码不正确')));
  open({ method: 'password' }, { login });
  fireEvent.change(screen.getByLabelText('手机号 / 邮箱'), { target: { value: ' a@b.cn ' } });
  fireEvent.change(screen.getByLabelText('密码'), { target: { value: ' pw ' } });
  expect(button('登录').getAttribute('aria-disabled')).toBe('true');
  await agree();
  await userEvent.click(button('登录'));
  expect(login).toHaveBeenCalledWith('a@b.cn', ' pw ');
  await screen.findByText('账号或密码不正确');
  fireEvent.change(screen.getByLabelText('密码'), { target: { value: 'x' } });
  expect(screen.queryByText('账号或密码不正确')).toBeNull();
});

test('WeChat, chosen on the carrier’s page, starts once by itself and stays silent when called off', async () => {
  agreePrivacyNetworkConsent();
  const loginWithWeChat = vi.fn(() => Promise.reject(new Error('已取消微信登录')));
  open({ method: 'wechat' }, { loginWithWeChat });
  await waitFor(() => expect(button('微信').getAttribute('aria-disabled')).toBeNull());
  expect(loginWithWeChat).toHaveBeenCalledOnce();
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('it does not start under the page that asks for a phone number', async () => {
  agreePrivacyNetworkConsent();
  const outcomes = [{ phoneRequired: false }, { phoneRequired: true, flowToken: 'flow' }];
  const loginWithWeChat = vi.fn(async () => outcomes.shift());
  open({ method: 'wechat' }, { loginWithWeChat });
  await agree();
  fireEvent.change(screen.getByLabelText('手机号'), { target: { value: '13800138000' } });
  await userEvent.click(button('获取验证码'));
  await screen.findByLabelText('验证码');
  await userEvent.click(button('微信'));
  await screen.findByRole('dialog', { name: '微信授权成功' });
  expect(loginWithWeChat).toHaveBeenCalledTimes(2);
});
