import type { ReactNode } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { PullSearchLayout } from './PullSearchLayout';
import { usePullSearch } from './usePullSearch';

interface Props {
  /** Without it the page cannot be pulled. */
  onSearch?(): void;
  /** The part of the page on which a pull may start. */
  header: ReactNode;
  children: ReactNode;
}

/**
 * A page whose header can be pulled down to look up a word. It is a component of its own, so that only this part is
 * drawn again during the pull.
 */
export function PullSearch({ onSearch, header, children }: Props) {
  const { distance, armed, gesture } = usePullSearch(onSearch);
  return (
    <PullSearchLayout distance={distance} armed={armed}>
      <GestureDetector gesture={gesture}>
        <View>{header}</View>
      </GestureDetector>
      {children}
    </PullSearchLayout>
  );
}
