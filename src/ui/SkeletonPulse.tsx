import type { ViewProps } from 'react-native';
import { EndlessView, type Movement } from '../platform/EndlessView';
import { useReducedMotion } from './motion';

const BREATH: Movement = {
  pictures: [{ opacity: 1 }, { opacity: 0.45 }, { opacity: 1 }],
  stepMs: 650,
  pace: 'inOut',
};

/** The pulse of a placeholder. It stands still for learners who want less motion. */
export const useSkeletonPulse = () => ({ movement: BREATH, moves: !useReducedMotion() });

/** Holds the shapes of what is still loading. */
export const SkeletonPulse = (props: ViewProps) => <EndlessView {...useSkeletonPulse()} {...props} />;
