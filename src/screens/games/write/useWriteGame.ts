import { useEffect, useMemo, useState } from 'react';
import { useSpeakWord } from '../../../core/queries/useSpeakWord';
import { useUserId } from '../../../core/queries/useUserId';
import { silently } from '../../../core/sound/soundAlert';
import { isWrongRound } from '../../../learning/practice/practiceSession';
import { useSubmitWrite } from '../../../learning/practice/useGameWords';
import { handwritingChars } from '../../../writing/recognition/handwritingText';
import type { GameProps } from '../frame/gameProps';
import { useResults } from '../frame/useResults';
import type { RoundWords } from '../frame/useRoundWords';
import { useWordWriting } from './useWordWriting';

/** `unread`: words that the learner skipped after none of their writing could be read. */
const START = { completed: 0, wrote: 0, unread: 0, finished: false };

interface WriteGame extends GameProps {
  list: RoundWords;
  bookId: string;
}

/** Word after word is written by hand; what came of each is told to the server. */
export function useWriteGame({ round, list, bookId, onNextWrongRound }: WriteGame) {
  const userId = useUserId();
  const results = useResults(useSubmitWrite().mutateAsync);
  const isMissed = isWrongRound(round);
  const [run, setRun] = useState(START);
  const [runs, setRuns] = useState(0);
  const word = run.finished ? undefined : list.words[run.completed];
  const { id, word: text = '' } = word ?? {};
  const chars = useMemo(() => handwritingChars(text), [text]);
  const writing = useWordWriting({ chars, place: `${runs} ${id}`, onWritten: () => advanceWord(true) });

  const speak = useSpeakWord();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new run speaks its first word again, though it is the same
  useEffect(() => {
    if (id) void speak(id, undefined, text, silently);
  }, [speak, id, text, runs]);

  function advanceWord(isCorrect: boolean): void {
    const isUnread = !isCorrect && writing.isUnread();
    setRun(({ completed, wrote, unread }) => ({
      completed: completed + 1,
      wrote: wrote + (isCorrect ? 1 : 0),
      unread: unread + (isUnread ? 1 : 0),
      finished: completed + 1 >= list.words.length,
    }));
    if (userId === '' || !id || isUnread) return;
    results.send({
      userId,
      wordId: id,
      courseId: isMissed ? '' : bookId,
      isCorrect,
      source: round?.source,
      languageCode: round?.languageCode,
      // A word that is written again sends an answer of its own.
      actionId: isMissed ? `${round?.roundId}:write:${id}${runs > 0 ? `:${runs}` : ''}` : undefined,
    });
  }

  function restart(): void {
    results.reset();
    setRun(START);
    setRuns((count) => count + 1);
    list.renew();
  }

  return {
    run,
    word,
    chars,
    writing,
    message: results.message,
    skip: () => advanceWord(false),
    restart,
    goOn: isMissed ? onNextWrongRound : restart,
  };
}
