import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { inBrackets } from '../../../lang/inBrackets';
import { ArrowRight } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { KoreanPill } from './KoreanPill';

/** How a form is written, how it sounds, and the rule behind it. */
export function KoreanPronunciationHead({ from, to, point }: { from: string; to: string; point?: string }) {
  const { colors, fonts } = useAppTheme();
  const language = useLearningLanguage();
  return (
    <View style={styles.head}>
      <Text lang={language} style={[styles.text, { color: colors.ink3, fontFamily: fonts.contentRegular }]}>
        {from}
      </Text>
      <ArrowRight color={colors.accentInk} size={14} strokeWidth={2.2} />
      <Text lang={language} style={[styles.text, { color: colors.accentInk, fontFamily: fonts.content }]}>
        {inBrackets(to)}
      </Text>
      {point ? <KoreanPill text={point} fg={colors.onAccent} bg={colors.accentInk} height={20} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  text: { fontSize: 15, lineHeight: 21 },
});
