import { Children, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Live, liveRegion } from '../platform/liveRegion';

/**
 * A part of the page that a screen reader says when it changes. Many pass over one that comes together with its text, so
 * what is only said later gets its place before: without children it takes no room.
 */
export function LiveView({ live, style, ...rest }: ViewProps & { live: Live; ref?: Ref<View> }) {
  const isEmpty = Children.toArray(rest.children).length === 0;
  return (
    <View
      // Android leaves out a view that draws nothing itself, and its live region with it.
      collapsable={false}
      {...liveRegion(live)}
      {...rest}
      style={isEmpty ? styles.empty : style}
    />
  );
}

const styles = StyleSheet.create({ empty: { position: 'absolute' } });
