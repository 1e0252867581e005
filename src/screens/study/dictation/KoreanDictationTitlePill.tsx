import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { PenLine } from '../../../ui/icons';
import { LiquidGlassSurface } from '../../../ui/LiquidGlassSurface';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { countNonBlank } from './maskedReading';

/** Stands in the header where the word would give the answer away. */
export function KoreanDictationTitlePill({ chars }: { chars: string[] }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // Only in Korean each character is a syllable.
  const label = getLearningLanguage() === 'kr' ? 'study.kr.dictation.hiddenWordA11y' : 'study.hiddenWord';
  return (
    <View accessible role="group" aria-label={t(label, { count: countNonBlank(chars) })}>
      <LiquidGlassSurface
        kind="control"
        strength="soft"
        radius={18}
        castsShadow={false}
        contentStyle={styles.pill}
      >
        <PenLine size={15} strokeWidth={2.2} color={colors.ink2} />
        <Text style={[styles.label, { color: colors.ink }]}>{t('study.dictation')}</Text>
      </LiquidGlassSurface>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { height: 36, paddingHorizontal: 14, flexDirection: 'row', alignItems: 'center', gap: 7 },
  label: { fontSize: 15, fontWeight: '700' },
});
