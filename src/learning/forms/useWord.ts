import { useCallback, useMemo } from 'react';
import type { WordDetail } from '../../core/records/search';
import type { ClassroomWord } from '../../core/records/word';
import { guestWordDetail } from './guestWords';
import { useWordDetail } from './useWordDetail';
import { wordDetailToClassroom } from './wordDetailToClassroom';

export interface LoadedWord {
  word: ClassroomWord | undefined;
  /** The dictionary's own record, which knows the beats of a Japanese word and the syllables of a Thai one. */
  detail: WordDetail | undefined;
  /** The dictionary has not answered yet; a built-in word is shown all the same. */
  isLoading: boolean;
  isError: boolean;
  error: Error | null;
  refetch(): void;
}

/**
 * The way to a word whose id is known: at once when it is built in, else from the dictionary. A screen that tells its
 * meaning takes `useClassroomWordDetail`, which finds one that the learner can read.
 */
export function useWord(wordId = ''): LoadedWord {
  const { data: detail, isLoading, isError, error, refetch } = useWordDetail(wordId);
  const builtIn = guestWordDetail(wordId);
  const word = useMemo(
    () => builtIn ?? (detail?.word ? wordDetailToClassroom(detail) : undefined),
    [builtIn, detail],
  );
  const retry = useCallback(() => void refetch(), [refetch]);
  return { word, detail, isLoading, isError, error, refetch: retry };
}
