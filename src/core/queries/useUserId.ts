import { useLearner } from '../learner';

/**
 * The signed-in learner's id; the empty text when nobody is signed in. A guest who is signing in stays a guest until
 * the status says otherwise: what they still see and store is not the account's.
 */
export const useUserId = (): string =>
  useLearner(({ status, user }) => (status === 'guest' ? '' : (user?.id ?? '')));
