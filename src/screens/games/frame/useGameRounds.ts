import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useLearner } from '../../../core/learner';
import { takePracticeSession } from '../../../learning/practice/practiceSession';
import { useWordPracticeSource } from '../../../learning/practice/useWrongPractice';
import { useGoBack } from '../../../ui/useGoBack';
import { createGameRounds } from './gameRounds';

export function useGameRounds() {
  const goBack = useGoBack();
  const isGuest = useLearner(({ status }) => status === 'guest');
  const source = useWordPracticeSource();
  const [rounds] = useState(() => createGameRounds(goBack));

  // In an effect, because React may discard a first drawing, and the words would be gone.
  useEffect(() => {
    rounds.open(takePracticeSession());
    return rounds.close;
  }, [rounds]);

  const { data, error } = source;
  const isRead = isGuest || !source.isFetching;
  useEffect(() => {
    if (isRead) rounds.checkOnce({ data, error });
  }, [rounds, isRead, data, error]);

  return {
    state: useStore(rounds.state),
    next: isGuest ? () => {} : rounds.next,
    retry: () => void rounds.retry({ data, error }, source.refetch),
  };
}
