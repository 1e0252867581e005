import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../core/learningLanguage';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { guideGhostAllowsWrap } from '../recognition/handwritingText';

interface Props {
  text: string;
  fontSize: number;
  letterSpacing?: number;
  /** The word can be read elsewhere on the page. */
  'aria-hidden'?: boolean;
}

/** What is still to write, hardly visible behind the ink. */
export function GuideText({ text, fontSize, letterSpacing, ...hidden }: Props) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={styles.guide} {...hidden}>
      <Text
        lang={getLearningLanguage()}
        allowFontScaling={false}
        adjustsFontSizeToFit
        minimumFontScale={0.22}
        numberOfLines={guideGhostAllowsWrap(text) ? 2 : 1}
        style={{
          fontSize,
          lineHeight: fontSize + 6,
          // The tail of a g and a Thai tone mark reach out of their line, which is cut at its edges.
          paddingVertical: fontSize * 0.4,
          letterSpacing,
          fontFamily: fonts.contentRegular,
          fontWeight: '400',
          textAlign: 'center',
          color: colors.ink,
          opacity: 0.12,
        }}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  guide: {
    ...StyleSheet.absoluteFill,
    alignItems: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
});
