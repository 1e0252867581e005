import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ON_TINT, SAGE } from '../../../lessons/kit/academyTints';
import { AcademyText } from '../../../ui/AcademyText';
import { Volume2 } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Plays an item at the learner's speed, or slowly. */
export function PlayButtons({ onPlay }: { onPlay(slow: boolean): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={styles.row}>
      <Tap
        label={t('sz.play')}
        onPress={() => onPlay(false)}
        style={[styles.button, { backgroundColor: SAGE }]}
      >
        <Volume2 size={16} strokeWidth={2.3} color={ON_TINT} />
        <AcademyText style={[styles.label, { color: ON_TINT }]}>{t('sz.play')}</AcademyText>
      </Tap>
      <Tap
        label={t('sz.slowPlay')}
        onPress={() => onPlay(true)}
        style={[styles.button, { backgroundColor: tint(SAGE, '26') }]}
      >
        <AcademyText style={[styles.label, { color: colors.ink2 }]}>{t('sz.slowPlay')}</AcademyText>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 20,
  },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
});
