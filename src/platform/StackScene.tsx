import type { ReactNode } from 'react';

export interface StackSceneProps {
  /** Another screen of the stack lies over it. */
  covered: boolean;
  /** It was opened over another screen, not as the first one. */
  pushed: boolean;
  children: ReactNode;
}

/** The phone's own stack moves its screens and freezes those that are covered. */
export const StackScene = ({ children }: StackSceneProps): ReactNode => children;
