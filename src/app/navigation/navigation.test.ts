import { expect, test } from 'vitest';
import { studyModule } from '../studyTime/studyModule';
import { tabAfterSwipe } from '../tabBar/dockSwipe';
import { shouldHideMainTabBar } from './mainTabRoots';

/** A navigation state in which the given screens are in front, one inside the other. */
const inFront = (...names: string[]): never =>
  names.reduceRight<object | undefined>(
    (state, name) => ({ index: 1, routes: [{ name: 'Before' }, { name, state }] }),
    undefined,
  ) as never;

test.each([
  [['Main', 'Study'], 'studyhome'],
  [['Main', 'Study', 'Flip'], 'flip'],
  [['Main', 'Study', 'Search'], null],
  [['Main', 'Academy'], null],
  [['Main', 'Academy', 'WordDetail'], null],
  [['Main', 'Academy', 'ExamDrillPicker'], 'examdrillpicker'],
  [['Main', 'Radio'], null],
  [['Onboarding', 'Study'], null],
])('%j counts study time as %s', (names, module) => {
  expect(studyModule(inFront(...names))).toBe(module);
});

test.each([
  ['Study', undefined, false],
  ['Study', 'Flip', true],
  ['Profile', 'Settings', true],
  ['Radio', 'RadioHome', false],
] as const)('the tab bar of %s with %s in front is hidden: %s', (tab, route, hidden) => {
  expect(shouldHideMainTabBar(tab, route)).toBe(hidden);
});

test.each([
  ['Study', -20, -500, 'Radio'],
  ['Academy', 30, 0, 'Radio'],
  ['Radio', 30, -500, 'Academy'],
  ['Academy', -40, 0, 'Academy'],
  ['Profile', 40, 0, 'Study'],
  ['Profile', -40, 0, 'Radio'],
  ['Radio', 20, 100, null],
])('from %s a swipe of %i at %i leads to %s', (tab, distance, velocity, target) => {
  expect(tabAfterSwipe(tab, distance, velocity)).toBe(target);
});
