import { useLearner } from '../../../core/learner';

/** Returns a question for after any wait: is it still the same learner? */
export function sameLearner(): () => boolean {
  const id = useLearner.getState().user?.id;
  return () => useLearner.getState().user?.id === id;
}
