import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { type Live, liveRegion } from '../platform/liveRegion';

/** A part of the page that a screen reader says when it appears or changes. */
export function LiveView({ live, ...rest }: ViewProps & { live: Live; ref?: Ref<View> }) {
  return <View {...liveRegion(live)} {...rest} />;
}
