import { expect, test } from 'vitest';
import { projectMomentum, springConfig, springs } from './motion';

test('springs come from their period and damping', () => {
  const { stiffness, damping } = springConfig(0.5, 0.4);
  expect(stiffness).toBeCloseTo(246.74, 2);
  expect(damping).toBeCloseTo(15.708, 3);
  expect(springs.momentum.damping / springs.default.damping).toBeCloseTo(0.8);
});

test('a fling travels on', () => {
  expect(projectMomentum(1000)).toBeCloseTo(499);
  expect(projectMomentum(1000, 0.99)).toBeCloseTo(99);
});
