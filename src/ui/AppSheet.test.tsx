import { fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { AppSheet, type AppSheetProps } from './AppSheet';
import { renderWithLayers } from './layers/renderWithLayers';
import { AppSheetFooter } from './sheet/AppSheetFooter';
import { Text } from './Text';

function Page(props: Partial<AppSheetProps>) {
  const [open, setOpen] = useState(true);
  return (
    <AppSheet title="学习计划" {...props} open={open} onClose={() => setOpen(false)}>
      <Text>内容</Text>
    </AppSheet>
  );
}

test('the body comes after the first frames, and the sheet is gone when it has closed', async () => {
  const closed = vi.fn();
  renderWithLayers(<Page onClosed={closed} dismissKind="done" />);
  screen.getByRole('dialog', { name: '学习计划' });
  expect(screen.queryByText('内容')).toBeNull();
  await screen.findByText('内容');
  await userEvent.click(screen.getByRole('button', { name: '关闭' }));
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(closed).toHaveBeenCalledOnce();
});

test('a body that is not deferred is there at once', () => {
  renderWithLayers(<Page deferContent={false} />);
  screen.getByText('内容');
});

test('the pill needs both its text and its action', () => {
  renderWithLayers(
    <>
      <Page trailingAction={() => {}} />
      <Page trailingLabel="全选" trailingAction={() => {}} />
    </>,
  );
  expect(screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'))).toEqual([
    '全选',
    '关闭',
  ]);
});

test('a busy footer takes no taps', () => {
  const save = vi.fn();
  const { rerender } = renderWithLayers(<AppSheetFooter title="保存" busy onPress={save} />);
  const button = screen.getByRole('button', { name: '保存', busy: true });
  fireEvent.click(button);
  expect(save).not.toHaveBeenCalled();
  rerender(<AppSheetFooter title="保存" onPress={save} />);
  fireEvent.click(button);
  expect(save).toHaveBeenCalledOnce();
});
