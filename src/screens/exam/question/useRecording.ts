import { useEffect, useMemo, useRef } from 'react';
import { stopAudio, tryPlayAudioUrl } from '../../../core/sound/audio';

/**
 * Plays a recording from its beginning, and resolves to false when it does not play. It may be as long as the exam, so
 * it stops when the page is left.
 */
export function useRecording(): (src?: string) => Promise<boolean> {
  const visit = useRef<AbortController>(null);
  useEffect(
    () => () => {
      if (!visit.current) return;
      visit.current.abort();
      void stopAudio();
    },
    [],
  );
  return useMemo(
    () => async (src) => {
      visit.current ??= new AbortController();
      const { signal } = visit.current;
      return (await tryPlayAudioUrl(src, undefined, signal)) || signal.aborted;
    },
    [],
  );
}
