import { act, fireEvent, screen } from '@testing-library/react';

/** For tests: one stroke, and the pause after which the pad reads it. What it says is up to the fake server. */
export async function writeStroke(waitFor: (ms: number) => Promise<unknown>): Promise<void> {
  const pad = screen.getByTestId('write-canvas');
  fireEvent.pointerDown(pad, { button: 0, pointerId: 1, clientX: 10, clientY: 10 });
  fireEvent.pointerMove(pad, { pointerId: 1, clientX: 60, clientY: 60 });
  fireEvent.pointerUp(pad, { pointerId: 1 });
  await act(() => waitFor(2000));
}
