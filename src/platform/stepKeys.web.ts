const STEPS: Record<string, 1 | -1 | undefined> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** The arrow keys, which screen readers send too. */
export const stepKeys = (onStep: (steps: 1 | -1) => void): object => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const steps = STEPS[event.key];
    if (!steps) return;
    event.preventDefault();
    onStep(steps);
  },
});
