import type { ViewProps } from 'react-native';
import { EndlessView, type Movement } from '../platform/EndlessView';
import { useReducedMotion } from './motion';

const BREATH: Movement = {
  pictures: [{ opacity: 1 }, { opacity: 0.45 }, { opacity: 1 }],
  stepMs: 650,
  pace: 'inOut',
};

/** Holds the shapes of what is still loading. It stands still for learners who want less motion. */
export const SkeletonPulse = (props: ViewProps) => (
  <EndlessView movement={BREATH} moves={!useReducedMotion()} {...props} />
);
