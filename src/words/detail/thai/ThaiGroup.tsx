import type { ReactNode } from 'react';
import { KoreanGroup } from '../pieces/KoreanGroup';

interface Props {
  title: string;
  /** A note at the end of the title's line. */
  trailing?: string;
  children: ReactNode;
}

/** A part of a Thai tab under its title. */
export const ThaiGroup = ({ title, trailing, children }: Props) => (
  <KoreanGroup label={title} hint={trailing}>
    {children}
  </KoreanGroup>
);
