import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The large faint word behind the preparation; it breathes while one waits. */
export function BreathingWord({ word, still }: { word: string; still: boolean }) {
  const { colors, fonts } = useAppTheme();
  const [breath] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (still) return;
    const way = (toValue: number) =>
      Animated.timing(breath, {
        toValue,
        duration: 1200,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: NATIVE_DRIVER,
      });
    const breathing = Animated.loop(Animated.sequence([way(1), way(0)]));
    breathing.start();
    return () => breathing.stop();
  }, [breath, still]);
  const scale = breath.interpolate({ inputRange: [0, 1], outputRange: [0.985, 1.025] });
  return (
    <Animated.View aria-hidden style={still ? undefined : { transform: [{ scale }] }}>
      <Text
        lang={getLearningLanguage()}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.word, { color: colors.ink, fontFamily: fonts.contentBlack }]}
      >
        {word}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  word: { fontSize: 72, lineHeight: 104, textAlign: 'center', opacity: 0.14 },
});
