import { expect, test } from 'vitest';
import { passwordStrength } from './passwordStrength';

test.each([
  ['abc', 'weak', 12, 'red'],
  ['abcdef', 'weak', 20, 'red'],
  ['123456', 'medium', 40, 'amber'],
  ['aB1!x', 'medium', 60, 'amber'],
  ['Abc123!', 'strong', 80, 'olive'],
  ['Abc123!中文字', 'strong', 100, 'olive'],
])('"%s" is %s', (password, label, percent, color) => {
  expect(passwordStrength(password)).toEqual({ label: `auth.password.${label}`, percent, color });
});
