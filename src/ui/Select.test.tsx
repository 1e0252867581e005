import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { renderWithLayers } from './layers/renderWithLayers';
import { Select, selectSheetPercent } from './Select';

const ORDERS = [
  { value: 'new', label: '最新' },
  { value: 'old', label: '最早' },
];

test('choosing closes the list and tells a changed value only', async () => {
  const change = vi.fn();
  renderWithLayers(<Select title="排序" options={ORDERS} value="new" onChange={change} />);
  for (const choice of ['最新', '最早']) {
    await userEvent.click(screen.getByRole('button', { name: '排序' }));
    screen.getByRole('button', { name: '关闭排序' });
    screen.getByRole('radio', { name: '最新', checked: true });
    await userEvent.click(screen.getByRole('radio', { name: choice }));
    expect(screen.queryByRole('radio')).toBeNull();
  }
  expect(change.mock.calls).toEqual([['old']]);
});

test('a value that no option has shows the placeholder', () => {
  renderWithLayers(<Select options={ORDERS} value="gone" onChange={() => {}} />);
  expect(screen.getByRole('button', { name: '请选择' }).textContent).toBe('请选择');
});

test.each([
  [0, 24],
  [1, 26],
  [3, 40],
  [7, 52],
  [12, 52],
])('a list of %i takes %i percent of a window 800 high', (options, percent) => {
  expect(selectSheetPercent(options, 800)).toBe(percent);
});
