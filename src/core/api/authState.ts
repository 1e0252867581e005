/** The server has ended the session, or the learner has signed out. */
export type SessionEnd = 'invalidated' | 'logout';

export interface AuthStateChange {
  isAuthenticated: false;
  reason: SessionEnd;
}

let dispatcher: ((change: AuthStateChange) => void) | undefined;

/** The session owner listens here; there is one. */
export function setAuthStateDispatcher(callback: (change: AuthStateChange) => void): void {
  dispatcher = callback;
}

export const dispatchAuthStateChanged = (change: AuthStateChange): void => dispatcher?.(change);
