import { fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { Lock } from '../icons';
import { renderWithLayers } from '../layers/renderWithLayers';
import { AppNavigationRow } from './AppNavigationRow';
import { AppTextFieldRow } from './AppTextFieldRow';
import { AppToggleRow } from './AppToggleRow';

test('a row says its title and value, and is dead without an action', async () => {
  const open = vi.fn();
  renderWithLayers(
    <>
      <AppNavigationRow icon={Lock} title="主题" value="深色" onPress={open} />
      <AppNavigationRow icon={Lock} title="版本" />
    </>,
  );
  await userEvent.click(screen.getByRole('button', { name: '主题 深色' }));
  expect(open).toHaveBeenCalledOnce();
  expect(screen.getByRole('button', { name: '版本' })).toHaveProperty('disabled', true);
});

test('a switch asks for the opposite, unless it is disabled', () => {
  const change = vi.fn();
  renderWithLayers(
    <>
      <AppToggleRow icon={Lock} title="提醒" value onChange={change} />
      <AppToggleRow icon={Lock} title="声音" value={false} disabled onChange={change} />
    </>,
  );
  fireEvent.click(screen.getByRole('switch', { name: '声音', checked: false }));
  fireEvent.click(screen.getByRole('switch', { name: '提醒', checked: true }));
  expect(change.mock.calls).toEqual([[false]]);
});

test('a secret is hidden until the eye is pressed', async () => {
  renderWithLayers(
    <AppTextFieldRow
      icon={Lock}
      label="密码"
      value="1234"
      onChangeText={() => {}}
      secure
      revealLabels={['显示密码', '隐藏密码']}
    />,
  );
  const hidden = () => screen.getByLabelText('密码').getAttribute('type') === 'password';
  expect(hidden()).toBe(true);
  await userEvent.click(screen.getByRole('button', { name: '显示密码' }));
  expect(hidden()).toBe(false);
  await userEvent.click(screen.getByRole('button', { name: '隐藏密码' }));
  expect(hidden()).toBe(true);
});
