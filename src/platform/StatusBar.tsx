import type { ReactNode } from 'react';
import { StatusBar as SystemBar } from 'react-native';

interface Props {
  isDark: boolean;
  /** The page's colour, for systems that paint the bar themselves. */
  background: string;
}

export const StatusBar = ({ isDark }: Props): ReactNode => (
  <SystemBar animated barStyle={isDark ? 'light-content' : 'dark-content'} />
);
