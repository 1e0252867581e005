import { expect, test } from 'vitest';
import { inBrackets } from './inBrackets';

test.each([
  ['추카해요', '[추카해요]'],
  ['[추카해요]', '[추카해요]'],
  ['/ˈwɔːtər/', '[ˈwɔːtər]'],
])('%s stands in one pair of marks', (sound, shown) => {
  expect(inBrackets(sound)).toBe(shown);
});
