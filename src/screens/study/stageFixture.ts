import { act, fireEvent, screen } from '@testing-library/react';
import type { ClassroomWord } from '../../core/records/word';

// For the tests of the stages: a word to study, and a hand that writes.

export const studyWord = (id: string, word: string): ClassroomWord => ({
  id,
  word,
  translation: `词${id}`,
  learningType: 'new',
  classes: [],
});

/** One stroke, and the pause after which the pad reads it. What it says is up to the fake server. */
export async function writeStroke(waitFor: (ms: number) => Promise<unknown>): Promise<void> {
  const pad = screen.getByTestId('write-canvas');
  fireEvent.pointerDown(pad, { button: 0, pointerId: 1, clientX: 10, clientY: 10 });
  fireEvent.pointerMove(pad, { pointerId: 1, clientX: 60, clientY: 60 });
  fireEvent.pointerUp(pad, { pointerId: 1 });
  await act(() => waitFor(2000));
}
