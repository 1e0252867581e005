import { useLayoutEffect } from 'react';
import type { AuthStatus } from '../../core/learner';
import { type LaunchStage, useLaunchStage } from '../launch/launchStages';
import type { OnboardingNeed } from './useOnboarding';

const STAGES: Partial<Record<AuthStatus, LaunchStage>> = {
  loading: 'restoring',
  'checking-access': 'checking',
  'access-error': 'failed',
};

/** Leads the launch overlay through the start; answers whether it still covers the screens. */
export function useLaunch(status: AuthStatus, need: OnboardingNeed, isFetched: boolean): boolean {
  // Nothing below it is drawn anew when it goes.
  const isUp = useLaunchStage.getState().stage !== null;
  const isPreparing = status !== 'unauthenticated' && (need === 'unknown' || !isFetched);
  const isEntering = status === 'authenticated' && need === 'none';
  // A guest, a sign-in page or the first run needs no farewell.
  const stage = STAGES[status] ?? (isPreparing ? 'preparing' : isEntering ? 'entering' : null);
  useLayoutEffect(() => {
    if (isUp) useLaunchStage.setState({ stage });
  }, [isUp, stage]);
  return isUp && stage !== null;
}
