import { useLayoutEffect, useRef, useState } from 'react';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useBackKey } from '../../../ui/layers/useBackKey';
import type { StrokeOrderPlayer } from '../../../writing/strokeOrder/StrokeOrderPlayer';
import type { StrokeOrderSource } from '../../../writing/strokeOrder/strokeOrderSource';
import { useStrokeOrderSource } from '../../../writing/strokeOrder/useStrokeOrderSource';

/** Whether the word of the pad is being demonstrated, and what there is to show of it. */
export function useStrokeOrderDemo(text: string, player: StrokeOrderPlayer) {
  const language = useLearningLanguage();
  const [wanted, setWanted] = useState(false);
  const source = useStrokeOrderSource(text, language, wanted);

  const shown = wanted && source ? source : undefined;
  const started = useRef<StrokeOrderSource>(undefined);
  useLayoutEffect(() => {
    // A tab that comes back does this again, and goes on where it was.
    if (shown && shown !== started.current) player.start(shown.durations);
    started.current = shown;
  }, [shown, player]);

  // It lies over the pad, and whoever has seen enough presses back.
  useBackKey(() => {
    setWanted(false);
    return true;
  }, Boolean(shown));

  const hasGuideOnly = wanted && source === null;
  const [hadGuideSheet, setHadGuideSheet] = useState(false);
  if (hasGuideOnly && !hadGuideSheet) setHadGuideSheet(true);

  return {
    player,
    wanted,
    /** While the demonstration shows. */
    source: shown,
    /** All syllables of Korean are known, and nothing else in a Korean word: it then has no button. */
    isOffered: language !== 'kr' || /^[가-힣\s]+$/.test(text),
    /** The word cannot be demonstrated: a sheet shows what is known of it. */
    hasGuideOnly,
    hadGuideSheet,
    toggle: () => setWanted(!wanted),
    close: () => setWanted(false),
  };
}

export type StrokeOrderDemo = ReturnType<typeof useStrokeOrderDemo>;
