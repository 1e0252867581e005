import { expect, test } from 'vitest';
import { pathStages } from './pathStages';

const short = (...given: Parameters<typeof pathStages>) =>
  pathStages(...given)
    .map(({ state, percent }) => `${state}${state === 'current' ? percent : ''}`)
    .join(' ');

test.each([
  ['nothing known, nothing learned', 0, undefined, 'current12 locked locked locked'],
  ['just past the first stage', 26, undefined, 'completed current8 locked locked'],
  ['nearly done', 99, undefined, 'completed completed completed current96'],
  ['done', 100, undefined, 'completed completed completed completed'],
  ['a server that names no stage', 0, {}, 'current12 locked locked locked'],
  [
    'an unlocked stage without a current one',
    25,
    { completedModules: ['starter'], unlockedModules: ['starter', 'vocabulary-core'] },
    'completed current12 locked locked',
  ],
  [
    'a current stage that skips one',
    25,
    { completedModules: ['starter'], currentModuleId: 'grammar-core' },
    'completed current12 locked locked',
  ],
  [
    'more than its stage is worth',
    90,
    { completedModules: ['starter'] },
    'completed current96 locked locked',
  ],
] as const)('%s', (_case, overall, progress, stages) => {
  expect(short(overall, progress as Parameters<typeof pathStages>[1])).toBe(stages);
});
