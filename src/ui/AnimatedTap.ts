import { Animated } from 'react-native';
import { Tap } from './Tap';

export const AnimatedTap = Animated.createAnimatedComponent(Tap);
