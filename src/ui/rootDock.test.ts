import { expect, test } from 'vitest';
import { physicalBottomFloatingInset, rootDockBottomInset, rootDockMetrics } from './rootDock';

test('the label of the chosen pill gets the room that the dock leaves', () => {
  const metrics = rootDockMetrics(390);
  expect([metrics.maxLabelWidth, metrics.dockWidth(30), metrics.selectedPillWidth(30)]).toEqual([
    88, 228, 104,
  ]);
  expect([300, 50].map((width) => rootDockMetrics(width).maxLabelWidth)).toEqual([0, 0]);
});

test.each([
  [-5, 22],
  [0, 22],
  [24, 40],
  [39, 55],
  [40, 48],
])('over a home indicator of %d the dock stands at %d', (indicator, inset) => {
  expect(rootDockBottomInset(indicator)).toBe(inset);
});

test('floating controls keep clear of the dock', () => {
  expect(physicalBottomFloatingInset({ homeIndicator: 0 })).toBe(98);
  expect(physicalBottomFloatingInset({ homeIndicator: 0, tabBarHeight: 90 })).toBe(96);
  expect(physicalBottomFloatingInset({ homeIndicator: 34, tabBarHeight: 90, isWide: true })).toBe(20);
});
