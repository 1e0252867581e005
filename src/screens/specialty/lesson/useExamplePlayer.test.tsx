/*
 * Checks that the player goes through its examples in order and gives up when another text is
 * spoken. The voice is replaced by one whose promises the test settles by hand.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { speakKorean } from '../../../core/sound/audio';
import { useExamplePlayer } from './useExamplePlayer';

/** A voice that speaks until the test ends it, or until it has to say something else. */
const voice = vi.hoisted(() => ({ said: [] as string[], fallSilent: (_isSpoken: boolean) => {} }));
vi.mock('../../../platform/koreanVoice', () => ({
  koreanVoice: () => ({
    speak(text: string) {
      // Ends the sentence still being spoken with false, as an interruption, before the new one
      // starts.
      voice.fallSilent(false);
      voice.said.push(text);
      return new Promise<boolean>((resolve) => {
        voice.fallSilent = resolve;
      });
    },
    progress: async () => ({ position: 0, duration: 0 }),
  }),
}));

test('all examples are heard one after the other, until the learner listens to something else', async () => {
  const { result } = renderHook(() => useExamplePlayer(['하나', '둘', '셋'], 'kr'));
  act(() => result.current.toggleAll());
  await waitFor(() => expect(voice.said).toEqual(['하나']));
  // True means spoken to the end, so the next example follows.
  voice.fallSilent(true);
  await waitFor(() => expect(voice.said).toEqual(['하나', '둘']));
  // Interrupts the second example, so the third is never said.
  void speakKorean('배');
  await waitFor(() => expect(result.current.isPlayingAll).toBe(false));
  expect(voice.said).toEqual(['하나', '둘', '배']);
});
