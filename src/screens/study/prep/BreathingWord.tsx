import { StyleSheet } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { EndlessView, type Movement } from '../../../platform/EndlessView';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

const BREATH: Movement = {
  pictures: [{ scale: 0.985 }, { scale: 1.025 }, { scale: 0.985 }],
  stepMs: 1200,
  pace: 'inOut',
};

/** The large faint word behind the preparation; it breathes while one waits. */
export function BreathingWord({ word, still }: { word: string; still: boolean }) {
  const { colors, fonts } = useAppTheme();
  return (
    <EndlessView aria-hidden movement={BREATH} moves={!still}>
      <Text
        lang={getLearningLanguage()}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.word, { color: colors.ink, fontFamily: fonts.contentBlack }]}
      >
        {word}
      </Text>
    </EndlessView>
  );
}

const styles = StyleSheet.create({
  word: { fontSize: 72, lineHeight: 104, textAlign: 'center', opacity: 0.14 },
});
