import type { ReactNode } from 'react';
import { Screen } from '../../../ui/Screen';
import { SubpageHeader } from '../../../ui/SubpageHeader';

interface Props {
  title: string;
  right?: ReactNode;
  children: ReactNode;
}

/** A page about words that scrolls under the header of pushed pages. */
export const WordsLayout = ({ title, right, children }: Props) => (
  <Screen header={<SubpageHeader title={title} right={right} />}>{children}</Screen>
);
