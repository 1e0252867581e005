import { type ReactNode, useEffect, useMemo } from 'react';
import { useLearner } from '../core/learner';
import { sessionOperations, startSession } from './session/sessionOwner';
import { useArrival } from './session/sessionState';
import { signInOperations } from './signIn';
import { AuthContext, type AuthContextValue } from './useAuth';

/** Owns the session: everything inside asks `useAuth` who is studying. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const { status, user } = useLearner();
  const { arrivalKind } = useArrival();
  useEffect(startSession, []);
  const value = useMemo<AuthContextValue>(
    () => ({ status, user, arrivalKind, ...signInOperations, ...sessionOperations }),
    [status, user, arrivalKind],
  );
  return <AuthContext value={value}>{children}</AuthContext>;
}
