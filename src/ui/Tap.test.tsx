import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { Tap } from './Tap';
import { Text } from './Text';

const STATES = ['aria-pressed', 'aria-selected', 'aria-checked', 'aria-current', 'aria-valuetext'];

test.each([
  ['button', 'aria-pressed'],
  ['tab', 'aria-selected'],
  ['radio', 'aria-checked'],
  ['checkbox', 'aria-checked'],
  ['switch', 'aria-checked'],
  ['link', undefined],
] as const)('a %s that is on says so in its own word: %s', (role, word) => {
  render(<Tap role={role} label="收藏" on value="第 3 课" />);
  const control = screen.getByRole(role, { name: '收藏' });
  expect(STATES.filter((state) => control.hasAttribute(state))).toEqual(word ? [word] : []);
});

test('what is for the finger alone has no role and no name, and leaves its content to be read', () => {
  render(
    <Tap role="none" label="背景">
      <Text>内容</Text>
    </Tap>,
  );
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByLabelText('背景')).toBeNull();
  screen.getByText('内容');
});

function Tabs() {
  const [chosen, choose] = useState('学习');
  return (
    <View role="tablist">
      {['学习', '默写', '语法'].map((name) => (
        <Tap key={name} role="tab" label={name} on={name === chosen} onPress={() => choose(name)} />
      ))}
    </View>
  );
}

test('arrow keys choose the tab beside this one, round and round', () => {
  render(<Tabs />);
  const chosen = () => screen.getByRole('tab', { selected: true });
  for (const [key, name] of [
    ['ArrowRight', '默写'],
    ['End', '语法'],
    ['ArrowRight', '学习'],
    ['ArrowLeft', '语法'],
  ]) {
    fireEvent.keyDown(chosen(), { key });
    expect([chosen().getAttribute('aria-label'), document.activeElement]).toEqual([name, chosen()]);
  }
});

test('a key presses what is no button, too', () => {
  const choose = vi.fn();
  render(<Tap role="radio" label="第一项" on={false} onPress={choose} />);
  const option = screen.getByRole('radio');
  fireEvent.keyDown(option, { key: 'Enter' });
  fireEvent.keyUp(option, { key: 'Enter' });
  expect(choose).toHaveBeenCalledOnce();
});

function Turning({ cycles }: { cycles?: boolean }) {
  const [turn, setTurn] = useState(0);
  return <Tap cycles={cycles} label={`第 ${turn} 项`} onPress={() => setTurn(turn + 1)} />;
}

test.each([
  [false, '第 1 项'],
  [true, '第 2 项'],
])('a double press on a button that changes with each, cycles: %s, leads to %s', (cycles, reached) => {
  render(<Turning cycles={cycles} />);
  for (const detail of [1, 2]) fireEvent.click(screen.getByRole('button'), { detail });
  expect(screen.getByRole('button').getAttribute('aria-label')).toBe(reached);
});

test('the finger lifted after a long press presses nothing, but a screen reader’s click after it does', () => {
  vi.useFakeTimers();
  const close = vi.fn();
  render(
    <>
      <Tap label="单词" onLongPress={() => {}} />
      <Tap label="关闭" onPress={close} />
    </>,
  );
  fireEvent.mouseDown(screen.getByRole('button', { name: '单词' }), { buttons: 1 });
  vi.advanceTimersByTime(600);
  vi.useRealTimers();
  const button = screen.getByRole('button', { name: '关闭' });
  fireEvent.click(button, { detail: 1 });
  expect(close).not.toHaveBeenCalled();
  fireEvent.click(button, { detail: 0 });
  expect(close).toHaveBeenCalledOnce();
});
