import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../core/endpoints/fakeServer';
import { GuestAuthFlow } from '../guest/authFlow';
import { renderSignIn } from '../renderSignIn';
import { RegisterScreen } from './RegisterScreen';

beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => void vi.useRealTimers());

const open = (session = {}) =>
  renderSignIn(<GuestAuthFlow>{() => <RegisterScreen />}</GuestAuthFlow>, session);
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test('an address is checked when the typing pauses, and only the last answer counts', async () => {
  const slow = new Promise((resolve) => setTimeout(resolve, 3000, { exists: false }));
  const asked = fakeServer(({ body }) => (body.identifier === 'a@b.cn' ? slow : { exists: true }));
  open();
  type('邮箱', 'a@b');
  screen.getByText('请输入有效的邮箱地址');
  type('邮箱', 'a@b.c');
  await wait(300);
  type('邮箱', ' a@b.cn ');
  await wait(600);
  type('邮箱', 'a@b.com');
  await wait(600);
  await screen.findByText('该账号已被注册');
  await wait(3000);
  screen.getByText('该账号已被注册');
  expect(asked.map(({ body }) => body.identifier)).toEqual(['a@b.cn', 'a@b.com']);
});

test('a refused invitation can be dropped, and the account is made without it', async () => {
  fakeServer(() => ({ exists: false }));
  const register = vi.fn(async () => {}).mockRejectedValueOnce(new Error('邀请码无效'));
  open({ register });
  type('邮箱', 'a@b.cn');
  type('密码', 'secret!');
  type('确认密码', 'secret!');
  type('邀请码', 'abc');
  fireEvent.click(screen.getByRole('checkbox'));
  await wait(600);
  const submit = () => fireEvent.click(screen.getByRole('button', { name: '注册并登录' }));
  submit();
  await screen.findByText('邀请码无效');
  fireEvent.click(screen.getByRole('button', { name: '清空邀请码' }));
  expect(screen.queryByText('邀请码无效')).toBeNull();
  submit();
  await waitFor(() => expect(register).toHaveBeenCalledTimes(2));
  const account = { identifier: 'a@b.cn', password: 'secret!' };
  expect(register.mock.calls).toEqual([[{ ...account, inviteCode: 'ABC' }], [account]]);
});
