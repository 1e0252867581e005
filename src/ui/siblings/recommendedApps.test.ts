/*
 * Checks the list of sibling editions with the switch off and on, where Korean is the running
 * edition and the two ends pin the order.
 */
import { expect, test } from 'vitest';
import { recommendedSiblings } from './recommendedApps';

test('nobody is shown another edition; switched on, it is each but the running one', () => {
  expect(recommendedSiblings()).toEqual([]);
  const variants = recommendedSiblings(true).map(({ variant }) => variant);
  expect([variants.length, variants[0], variants.at(-1)]).toEqual([9, 'japanese', 'vietnamese']);
  expect(variants).not.toContain('korean');
});
