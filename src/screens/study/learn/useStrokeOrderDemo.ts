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
    // When the tab comes back this runs again, but the same demonstration continues.
    if (shown && shown !== started.current) player.start(shown.durations);
    started.current = shown;
  }, [shown, player]);

  // The demonstration lies over the pad, and the back key closes it.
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
    /**
     * Whether there is a button for it. All Korean syllables can be demonstrated, but no other characters in a Korean
     * word.
     */
    isOffered: language !== 'kr' || /^[가-힣\s]+$/.test(text),
    /** The word cannot be demonstrated, so a sheet shows what is known of its writing. */
    hasGuideOnly,
    hadGuideSheet,
    toggle: () => setWanted(!wanted),
    close: () => setWanted(false),
  };
}

export type StrokeOrderDemo = ReturnType<typeof useStrokeOrderDemo>;
