import type { ViewStyle } from 'react-native';

/** Lets what is scrolled sideways fade at both ends. A phone's views have no mask: there it ends at the edge. */
export const fadedEdges = (_left: number, _right: number): ViewStyle => ({});
