import { use } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { createScreenContext } from '../../ui/layers/createScreenContext';

const FADED_IN = 28;

export const createHeaderScroll = (): Animated.Value => new Animated.Value(0);

/** The scroll value of the page that a pane stands in; the pane drives it, and the page's header follows. */
export const HeaderSurfaceContext = createScreenContext<Animated.Value | null>(null);

export const useHostHeaderScroll = (): Animated.Value | null => use(HeaderSurfaceContext);

export const headerSurfaceColor = (isDark: boolean): string => (isDark ? '#22232A' : '#FAF9F6');

interface Props {
  scrollY: Animated.Value;
  style?: StyleProp<ViewStyle>;
}

/** The ground of a header, which comes as soon as something scrolls beneath it. */
export function HeaderSurface({ scrollY, style }: Props) {
  const opacity = scrollY.interpolate({
    inputRange: [0, FADED_IN],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return <Animated.View pointerEvents="none" style={[style, { opacity }]} />;
}
