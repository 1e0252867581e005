let width = 0;

/** How wide the tabs' capsule last was, 0 before it was drawn: the home's tour frames it. */
export const measuredDockCapsuleWidth = (): number => width;

export function rememberDockCapsuleWidth(measured: number): void {
  width = measured;
}
