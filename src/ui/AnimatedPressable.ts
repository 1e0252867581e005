import { Animated, Pressable } from 'react-native';

export const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
