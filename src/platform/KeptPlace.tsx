import type { ReactNode } from 'react';

export interface KeptPlaceProps {
  /** Changes when what is inside may be put elsewhere among its neighbours. */
  order: unknown;
  children: ReactNode;
}

/** The phone's views stay as they are, wherever they are put. */
export const KeptPlace = ({ children }: KeptPlaceProps): ReactNode => children;
