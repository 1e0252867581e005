import { useLearner } from '../learner';

/** The signed-in learner's id; the empty text when nobody is signed in. */
export const useUserId = (): string => useLearner(({ user }) => user?.id ?? '');
