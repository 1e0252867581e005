import type { ReactNode } from 'react';
import { KoreanGroup } from './KoreanGroup';

interface Props {
  label?: string;
  hint?: string;
  children: ReactNode;
}

/** A part of a tab whose rows belong together. */
export const MergedGroup = ({ label, hint, children }: Props) => (
  <KoreanGroup label={label} hint={hint}>
    {children}
  </KoreanGroup>
);
