import { type ReactNode, useEffect, useMemo } from 'react';
import { useLearner } from '../core/learner';
import { sessionOperations, startSession } from './session/sessionOwner';
import { type BringAlong, useArrival } from './session/sessionState';
import { signInOperations } from './signIn';
import { AuthContext, type AuthContextValue } from './useAuth';

/** Owns the session: everything inside asks `useAuth` who is studying. */
export function AuthProvider({ children, bringAlong }: { children: ReactNode; bringAlong?: BringAlong }) {
  const { status, user } = useLearner();
  const arrivalKind = useArrival((arrival) => arrival.arrivalKind);
  useEffect(() => startSession(bringAlong), [bringAlong]);
  const value = useMemo<AuthContextValue>(
    () => ({ status, user, arrivalKind, ...signInOperations, ...sessionOperations }),
    [status, user, arrivalKind],
  );
  return <AuthContext value={value}>{children}</AuthContext>;
}
