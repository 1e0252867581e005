import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { type Live, liveRegion } from '../platform/liveRegion';

/** A part of the page that a screen reader says when it appears or changes. */
export function LiveView({ live, ...rest }: ComponentProps<typeof View> & { live: Live }) {
  return <View {...liveRegion(live)} {...rest} />;
}
