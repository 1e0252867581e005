import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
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
