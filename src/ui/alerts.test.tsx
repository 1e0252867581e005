import { cleanup, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppDialogHost } from './AppDialogHost';
import { type AppAlertButton, appAlert, closeAlert, useAlerts } from './alerts';
import { renderWithLayers } from './layers/renderWithLayers';

beforeEach(() => void renderWithLayers(<AppDialogHost />));
afterEach(() => {
  cleanup();
  useAlerts.setState([], true);
});

const buttons = () => screen.getAllByRole('button').map((button) => button.textContent);
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));

test('alerts wait for each other, and an action runs when its alert is gone', async () => {
  const seen = vi.fn(() => useAlerts.getState().map(({ title }) => title));
  appAlert('删除这本书？', undefined, [
    { text: '取消', style: 'cancel' },
    {
      text: '删除',
      style: 'destructive',
      onPress: () => {
        seen();
        appAlert('已删除');
      },
    },
  ]);
  appAlert('网络已断开');
  await screen.findByText('删除这本书？');
  expect(screen.queryByText('网络已断开')).toBeNull();

  await press('删除');
  expect(seen).toHaveReturnedWith(['网络已断开']);
  screen.getByText('网络已断开');
  await press('好');
  await press('好');
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a second press on an alert that is closing does nothing', () => {
  const submit = vi.fn();
  appAlert('交卷？', '', [{ text: '交卷', onPress: submit }]);
  const [entry] = useAlerts.getState();
  closeAlert(entry?.id ?? 0, entry?.buttons?.[0]);
  closeAlert(entry?.id ?? 0, entry?.buttons?.[0]);
  expect(submit).toHaveBeenCalledOnce();
});

const cancel: AppAlertButton = { text: '取消', style: 'cancel' };
test.each([
  ['runs the cancel button', [{ text: '退出' }, cancel], '取消'],
  [
    'runs nothing without one',
    [{ text: '退出' }, { text: '删除', style: 'destructive' as const }],
    undefined,
  ],
])('the back key closes the alert and %s', async (_, given, expected) => {
  const ran: string[] = [];
  appAlert(
    '退出考试？',
    undefined,
    given.map((button) => ({ ...button, onPress: () => ran.push(button.text) })),
  );
  await screen.findByRole('dialog');
  await userEvent.keyboard('{Escape}');
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(ran).toEqual(expected ? [expected] : []);
});

test('three buttons are stacked with the last one on top', async () => {
  appAlert('新版本', undefined, [{ text: '一' }, { text: '二' }, { text: '三' }]);
  await screen.findByRole('dialog');
  expect(buttons()).toEqual(['三', '二', '一']);
});
