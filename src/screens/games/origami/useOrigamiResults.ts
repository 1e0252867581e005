import { useState } from 'react';
import { useUserId } from '../../../core/queries/useUserId';
import { isWrongRound } from '../../../learning/practice/practiceSession';
import { useSubmitOrigami } from '../../../learning/practice/useGameWords';
import type { GameProps } from '../frame/gameProps';
import { useResults } from '../frame/useResults';
import type { RoundWords } from '../frame/useRoundWords';
import { type OrigamiRound, resultsOf } from './origamiRound';

/** Tells the server what came of a round. */
export function useOrigamiResults(given: GameProps['round'], list: RoundWords) {
  const userId = useUserId();
  const { message, send, reset } = useResults(useSubmitOrigami().mutateAsync);
  const [runs, setRuns] = useState(0);
  return {
    message,
    send(finished: OrigamiRound): void {
      const answers = resultsOf(finished, list.words);
      if (userId === '' || answers.length === 0) return;
      const result = {
        userId,
        courseId: list.courseId,
        results: answers,
        source: given?.source,
        languageCode: given?.languageCode,
        // A round that is played again sends a result of its own.
        actionId: isWrongRound(given) ? `${given?.roundId}:origami${runs > 0 ? `:${runs}` : ''}` : undefined,
      };
      send(result, answers.length);
    },
    beginAgain(): void {
      reset();
      setRuns(runs + 1);
    },
  };
}
