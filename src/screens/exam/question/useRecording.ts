import { onlineManager } from '@tanstack/react-query';
import { useEffect, useMemo, useRef } from 'react';
import { stopAudio, tryPlayAudioUrl } from '../../../core/sound/audio';
import type { MessageKey } from '../../../i18n/messages';

/** What to tell a learner who hears nothing. A paper that is saved for offline use brings its texts, not its sound. */
export const silenceNote = (online: MessageKey): MessageKey =>
  onlineManager.isOnline() ? online : 'exam.audioOffline';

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
