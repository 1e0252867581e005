import { useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';

const FADE_MS = 280;

/** What is shown of a demonstration: it begins anew each time it is played, and fades where it was stopped. */
export function useFadingRun(text: string, playing: boolean) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [now, setNow] = useState({ text, playing, run: 0, isShown: playing });
  if (now.playing !== playing || now.text !== text) {
    const isShown = playing || (now.isShown && now.text === text);
    setNow({ text, playing, run: now.run + (playing && !now.playing ? 1 : 0), isShown });
  }
  useLayoutEffect(() => {
    if (playing) return opacity.setValue(1);
    const fade = Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: NATIVE_DRIVER });
    fade.start(({ finished }) => finished && setNow((last) => ({ ...last, isShown: last.playing })));
    return () => fade.stop();
  }, [playing, opacity]);
  return { opacity, run: now.run, isShown: now.isShown };
}
