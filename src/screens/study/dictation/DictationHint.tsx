import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { guideGhostAllowsWrap, guideGhostFontSize } from '../../../writing/recognition/handwritingText';

/** What is still to write, hardly visible behind the ink. */
export function DictationHint({ text, width, height }: { text: string; width: number; height: number }) {
  const { colors, fonts } = useAppTheme();
  const fontSize = width > 0 ? Math.min(112, guideGhostFontSize(width, height, text)) : 64;
  return (
    <View style={styles.hint}>
      <Text
        lang={getLearningLanguage()}
        adjustsFontSizeToFit
        minimumFontScale={0.22}
        numberOfLines={guideGhostAllowsWrap(text) ? 2 : 1}
        style={{
          fontSize,
          lineHeight: fontSize + 6,
          // The tail of a g and a Thai tone mark reach out of their line, which is cut at its edges.
          paddingVertical: fontSize * 0.4,
          letterSpacing: 6,
          textAlign: 'center',
          fontFamily: fonts.contentRegular,
          color: colors.ink,
          opacity: 0.1,
        }}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
});
