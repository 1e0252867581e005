import { create } from 'zustand';

export interface AuthUser {
  id: string;
  nickname?: string;
  username?: string;
  avatar?: string;
  phone?: string;
  email?: string;
}

export type AuthStatus =
  'loading' | 'checking-access' | 'authenticated' | 'access-error' | 'unauthenticated' | 'guest';

interface Learner {
  status: AuthStatus;
  user: AuthUser | null;
}

/** Who is studying. The session owner in src/auth fills it; everybody may read it. */
export const useLearner = create<Learner>(() => ({ status: 'loading', user: null }));
