import { useEffect, useRef, useState } from 'react';
import type { LanguageCode } from '../../../core/language';
import { nextSound } from '../../../core/sound/nextSound';
import type { Explain } from '../../../core/sound/soundAlert';
import { playTextTracked, playToItsEnd } from '../../../core/sound/trackedPlayback';
import { speakStarterAsync } from '../../../lessons/speech/speakStarter';

export interface ExamplePlayer {
  isPlayingAll: boolean;
  /** Tells why nothing is heard, unless the sound only comes along with something else. */
  play(text: string, explain?: Explain): void;
  /** Starts with the first text, or ends what it has begun. */
  toggleAll(): void;
  stop(): void;
}

const followNothing = () => {};

/** Speaks one example, or all of them one after the other. Whatever is heard later ends the round. */
export function useExamplePlayer(texts: readonly string[], language: LanguageCode): ExamplePlayer {
  const [isPlayingAll, setPlayingAll] = useState(false);
  const round = useRef(0);
  useEffect(
    () => () => {
      round.current += 1;
    },
    [],
  );

  const stop = () => {
    round.current += 1;
    setPlayingAll(false);
  };
  const playAllExamples = async () => {
    round.current += 1;
    const own = round.current;
    const signal = nextSound();
    const isOver = () => signal.aborted || round.current !== own;
    let hasExplained = false;
    setPlayingAll(true);
    for (const text of texts) {
      if (isOver()) break;
      const wasHeard = await playTextTracked(text, followNothing, isOver, signal).catch(() => false);
      if (wasHeard || hasExplained || isOver()) continue;
      // This one may explain why nothing is heard, but only once for all texts.
      hasExplained = true;
      await playToItsEnd(() => speakStarterAsync(text, language, { signal }), isOver, signal);
    }
    if (round.current === own) setPlayingAll(false);
  };
  return {
    isPlayingAll,
    stop,
    toggleAll: () => (isPlayingAll ? stop() : void playAllExamples()),
    play: (text, explain) => {
      stop();
      void speakStarterAsync(text, language, { explain });
    },
  };
}
