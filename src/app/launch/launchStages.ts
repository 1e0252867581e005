import { create } from 'zustand';
import type { MessageKey } from '../../i18n/messages';

export type LaunchStage = 'restoring' | 'checking' | 'preparing' | 'entering' | 'failed';

/** What the launch overlay shows. It is up before the client's code has come; once it is gone, it never comes back. */
export const useLaunchStage = create<{ stage: LaunchStage | null }>(() => ({ stage: 'restoring' }));

export const endLaunch = (): void => useLaunchStage.setState({ stage: null });

type Segment = 'pending' | 'active' | 'complete';

interface StageLook {
  /** Which of the three status lines shows, from 0. */
  step: 0 | 1 | 2;
  /** How much of the ring is drawn. */
  ring: number;
  segments: [Segment, Segment, Segment];
}

export const LAUNCH_STAGES: Record<LaunchStage, StageLook> = {
  restoring: { step: 0, ring: 0.3, segments: ['active', 'pending', 'pending'] },
  checking: { step: 1, ring: 0.64, segments: ['complete', 'active', 'pending'] },
  preparing: { step: 2, ring: 1, segments: ['complete', 'complete', 'active'] },
  entering: { step: 2, ring: 1, segments: ['complete', 'complete', 'complete'] },
  failed: { step: 1, ring: 0.58, segments: ['complete', 'pending', 'pending'] },
};

export const STATUS_LINES: { title: MessageKey; meta: MessageKey; segment: MessageKey }[] = [
  {
    title: 'auth.launch.restoring',
    meta: 'auth.launch.restoringMeta',
    segment: 'auth.launch.stepRestore',
  },
  {
    title: 'auth.launch.checkingAccess',
    meta: 'auth.launch.checkingAccessMeta',
    segment: 'auth.launch.stepAccount',
  },
  {
    title: 'auth.launch.preparingStudy',
    meta: 'auth.launch.preparingStudyMeta',
    segment: 'auth.launch.stepSpace',
  },
];

const BACK_OFF = [5, 15, 30, 60];

/** Seconds until the next re-check by itself. */
export const retryDelay = (retries: number): number => BACK_OFF[Math.min(retries, BACK_OFF.length - 1)] ?? 60;
