import type { ViewStyle } from 'react-native';

/** Lets both ends of a sideways scroller fade. A phone's views have no mask, so there it ends at the edge. */
export const fadedEdges = (_left: number, _right: number): ViewStyle => ({});
