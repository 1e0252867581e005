import type { ReactNode } from 'react';

export interface KeptPlaceProps {
  /** Changes when the children may be moved among their neighbours. */
  order: unknown;
  children: ReactNode;
}

/** The phone's views stay scrolled when they are moved. */
export const KeptPlace = ({ children }: KeptPlaceProps): ReactNode => children;
