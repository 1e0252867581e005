import { useState } from 'react';
import type { AuthStatus } from '../../core/learner';
import type { OnboardingNeed } from './useOnboarding';

export type LaunchStage = 'restoring' | 'checking' | 'preparing' | 'entering' | 'failed';

const STAGES: Partial<Record<AuthStatus, LaunchStage>> = {
  loading: 'restoring',
  'checking-access': 'checking',
  'access-error': 'failed',
};

/** The launch overlay stays until the start has settled, and never comes back. */
export function useLaunch(status: AuthStatus, need: OnboardingNeed, isFetched: boolean) {
  const [isUp, setUp] = useState(true);
  const isPreparing = status !== 'unauthenticated' && (need === 'unknown' || !isFetched);
  const waiting = STAGES[status] ?? (isPreparing ? 'preparing' : undefined);
  const isEntering = !waiting && status === 'authenticated' && need === 'none';
  const isVisible = isUp && (Boolean(waiting) || isEntering);
  // A guest, a sign-in page or the first run needs no farewell.
  if (isUp && !isVisible) setUp(false);
  return { isVisible, stage: waiting ?? 'entering', dismiss: () => setUp(false) };
}
