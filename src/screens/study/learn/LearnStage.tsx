import { memo, useState } from 'react';
import { StrokeOrderPlayer } from '../../../writing/strokeOrder/StrokeOrderPlayer';
import { LearnWord } from './LearnWord';
import type { LearnStageProps } from './learnStageProps';

/** A press that was meant for the screen before must not skip a word. */
const SKIP_GUARD_MS = 600;

/** Each new word of the day is written once here, over its own faint letters. */
export const LearnStage = memo(function LearnStage(props: LearnStageProps) {
  const [skipsFrom] = useState(() => Date.now() + SKIP_GUARD_MS);
  // Whoever has slowed one word down sees the next one slowly, too.
  const [player] = useState(() => new StrokeOrderPlayer());
  const skip = () => {
    if (Date.now() >= skipsFrom) props.onSkip();
  };
  return <LearnWord key={props.word.id} {...props} player={player} onSkip={skip} />;
});
