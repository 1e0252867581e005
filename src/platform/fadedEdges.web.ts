import type { ViewStyle } from 'react-native';

/** Lets what is scrolled sideways fade at both ends, over so many points. */
export const fadedEdges = (left: number, right: number): ViewStyle =>
  ({
    maskImage: `linear-gradient(to right, transparent, #000 ${left}px, #000 calc(100% - ${right}px), transparent)`,
  }) as ViewStyle;
