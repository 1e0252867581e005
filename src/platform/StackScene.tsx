import type { ReactNode } from 'react';

export interface StackSceneProps {
  /** Another screen of the stack lies over it. */
  covered: boolean;
  /** It came over another screen, instead of being the first. */
  pushed: boolean;
  children: ReactNode;
}

/** The phone's own stack moves its screens and freezes those that are covered. */
export const StackScene = ({ children }: StackSceneProps): ReactNode => children;
