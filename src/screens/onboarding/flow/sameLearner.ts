import { useLearner } from '../../../core/learner';

/** Answers, after any wait, whether the learner of this moment is still the one. */
export function sameLearner(): () => boolean {
  const id = useLearner.getState().user?.id;
  return () => useLearner.getState().user?.id === id;
}
