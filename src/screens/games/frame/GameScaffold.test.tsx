import { fireEvent, screen, waitFor } from '@testing-library/react';

import { expect, test, vi } from 'vitest';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { Text } from '../../../ui/Text';
import { GameScaffold, type GameScaffoldProps } from './GameScaffold';

const STEPS = [{ id: 1, title: '第一步', detail: '点一下' }];
const show = (props: Partial<GameScaffoldProps>) =>
  renderWithLayers(
    <GameScaffold title="游戏" footer={<Text>底栏</Text>} {...props}>
      <Text>棋盘</Text>
    </GameScaffold>,
  );
const buttons = () => screen.getAllByRole('button').map((one) => one.getAttribute('aria-label'));

test.each<[string, Partial<GameScaffoldProps>, string]>([
  ['loading before an error', { loading: true, errorText: '失败' }, '正在准备这一轮…'],
  ['an error before emptiness', { errorText: '失败', empty: true }, '失败'],
  ['no words', { empty: true }, '这里还没有单词'],
])('in place of the board: %s', (_, props, text) => {
  show(props);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('棋盘')).toBeNull();
  expect(screen.queryByText('底栏')).toBeNull();
});

test('help has a button of its own, unless there is a menu', () => {
  const { unmount } = show({ helpSteps: STEPS, queue: [] });
  expect(buttons()).toEqual(['退出游戏', '游戏怎么玩']);
  unmount();
  show({ helpSteps: STEPS, moreMenu: [] });
  expect(buttons()).toEqual(['退出游戏', '更多操作']);
});

test('a menu entry runs once the menu is closed; a disabled one does nothing', async () => {
  const restart = vi.fn();
  const skip = vi.fn();
  show({
    moreMenu: [
      { label: '重来', onPress: restart },
      { label: '跳过', onPress: skip, disabled: true },
    ],
  });
  fireEvent.click(screen.getByRole('button', { name: '更多操作' }));
  fireEvent.click(await screen.findByRole('button', { name: '跳过' }));
  expect(skip).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole('button', { name: '重来' }));
  expect(restart).toHaveBeenCalledOnce();
  await waitFor(() => expect(screen.queryByRole('button', { name: '重来' })).toBeNull());
});
