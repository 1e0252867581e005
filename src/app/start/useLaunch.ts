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
  // Read once, not subscribed: nothing below is drawn again when the overlay goes.
  const isUp = useLaunchStage.getState().stage !== null;
  const isPreparing = status !== 'unauthenticated' && (need === 'unknown' || !isFetched);
  const isEntering = status === 'authenticated' && need === 'none';
  // Guests, sign-in pages and the first run skip the overlay's last stage.
  const stage = STAGES[status] ?? (isPreparing ? 'preparing' : isEntering ? 'entering' : null);
  useLayoutEffect(() => {
    if (isUp) useLaunchStage.setState({ stage });
  }, [isUp, stage]);
  return isUp && stage !== null;
}
