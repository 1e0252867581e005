import { useEffect, useRef, useState } from 'react';
import { playStarterAsset, stopAudio } from '../../core/sound/audio';
import { type Explain, silentBecause, silently } from '../../core/sound/soundAlert';
import { resolveStarterAudioAsset } from './hangulKeys';
import { isKoreanStarterLanguage, type Speech, speakStarterAsync } from './speakStarter';

const SLOW = 0.7;

interface Sound {
  slow?: boolean;
  /** Whether the learner asked for it: only then is silence worth an alert. */
  wanted?: boolean;
}

async function playItemSound(text: string, ttsLang: string, speech: Speech & { signal: AbortSignal }) {
  // Korean syllables have clips, which need no Korean voice.
  const clip = isKoreanStarterLanguage(ttsLang) ? resolveStarterAudioAsset(text) : null;
  if (clip !== null && (await playStarterAsset(clip))) return true;
  return !speech.signal.aborted && speakStarterAsync(text, ttsLang, speech);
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

  /** Resolves to whether it was heard; null when another sound or page came in between. */
  async function play(text: string, { slow = false, wanted = false }: Sound = {}): Promise<boolean | null> {
    latest.current?.abort();
    const own = new AbortController();
    const { signal } = own;
    latest.current = own;
    setPlaying(true);
    const withdrawn = new Promise<null>((resolve) => {
      signal.addEventListener('abort', () => resolve(null));
    });
    // A stopped voice answers like a missing one, but explains nothing.
    let isMissing = false;
    const explain: Explain = (message) => {
      isMissing = true;
      return (wanted && !signal.aborted ? silentBecause : silently)(message);
    };
    const speech = { signal, explain, ...(slow && { speed: SLOW }) };
    const isHeard = await Promise.race([withdrawn, playItemSound(text, ttsLang, speech)]);
    if (signal.aborted) return null;
    setPlaying(false);
    return isHeard || (isMissing ? false : null);
  }
  return { isPlaying, play, stop };
}
