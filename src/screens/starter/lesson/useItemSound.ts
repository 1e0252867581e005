import { useEffect, useRef, useState } from 'react';
import { playStarterAsset, stopAudio } from '../../../core/sound/audio';
import { silently } from '../../../core/sound/soundAlert';
import { resolveStarterAudioAsset } from '../../../lessons/speech/hangulKeys';
import { isKoreanStarterLanguage, speakStarterAsync } from '../../../lessons/speech/speakStarter';

const SLOW = 0.7;

interface Sound {
  slow?: boolean;
  /** Whether the learner asked for it: only then is silence worth an alert. */
  wanted?: boolean;
}

/** Speaks the items of a lesson, and falls silent with its page. */
export function useItemSound(ttsLang: string) {
  const [isPlaying, setPlaying] = useState(false);
  const latest = useRef<AbortController>(null);
  const stop = () => {
    latest.current?.abort();
    setPlaying(false);
    void stopAudio();
  };
  useEffect(
    () => () => {
      latest.current?.abort();
      void stopAudio();
    },
    [],
  );

  /** Answers whether it was heard; null when another sound or page came in between. */
  async function play(text: string, { slow = false, wanted = false }: Sound = {}): Promise<boolean | null> {
    latest.current?.abort();
    const own = new AbortController();
    const { signal } = own;
    latest.current = own;
    setPlaying(true);
    // Korean syllables have clips, which need no Korean voice.
    const clip = isKoreanStarterLanguage(ttsLang) ? resolveStarterAudioAsset(text) : null;
    const isClipHeard = clip !== null && (await playStarterAsset(clip));
    if (signal.aborted) return null;
    const isHeard =
      isClipHeard ||
      (await speakStarterAsync(text, ttsLang, {
        signal,
        ...(slow && { speed: SLOW }),
        ...(!wanted && { explain: silently }),
      }));
    if (signal.aborted) return null;
    setPlaying(false);
    return isHeard;
  }
  return { isPlaying, play, stop };
}
