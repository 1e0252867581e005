/** The numbered steps of a lesson, in their order. */
export const PRACTICAL_LESSON_STEPS = ['prepare', 'understand', 'express', 'check'] as const;

export type PracticalStep = (typeof PRACTICAL_LESSON_STEPS)[number];

export const STEP_NAMES = {
  prepare: { name: 'scenario.route.step.prepare', about: 'scenario.route.step.prepareDesc' },
  understand: { name: 'scenario.route.step.understand', about: 'scenario.route.step.understandDesc' },
  express: { name: 'scenario.route.step.express', about: 'scenario.route.step.expressDesc' },
  check: { name: 'scenario.route.step.check', about: 'scenario.route.step.checkDesc' },
} as const satisfies Record<PracticalStep, object>;
