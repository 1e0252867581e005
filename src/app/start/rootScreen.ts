import type { AuthStatus } from '../../core/learner';
import type { RootRoutes } from '../../core/routes';
import type { OnboardingNeed } from './useOnboarding';

interface Start {
  status: AuthStatus;
  need: OnboardingNeed;
  /** What the main tabs show first is there. */
  isFetched: boolean;
  /** The launch overlay lies over everything. */
  isCovered: boolean;
}

/** The root screen that the state of the session asks for; null while the launch overlay covers the wait. */
export function rootScreen({ status, need, isFetched, isCovered }: Start): keyof RootRoutes | null {
  if (status === 'unauthenticated') return 'Auth';
  if (status === 'access-error') return isCovered ? null : 'Access';
  if (status === 'loading' || status === 'checking-access' || need === 'unknown' || !isFetched)
    return isCovered ? null : 'Splash';
  return need === 'none' ? 'Main' : 'Onboarding';
}
