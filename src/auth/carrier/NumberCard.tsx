import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Spinner } from '../../ui/Spinner';
import { Text } from '../../ui/Text';
import { useAuthTheme } from '../kit/useAuthTheme';
import { slotStyles } from '../login/slotStyles';
import { NumberShimmer } from './NumberShimmer';

/** Where the carrier's page will show the number of this phone. */
export function NumberCard() {
  const { t } = useUiLocale();
  const { colors, surface, fonts, isDark } = useAuthTheme();
  const text = t('auth.panel.identifying');
  const borderColor = isDark ? 'rgba(255,255,255,0.16)' : '#E2DDD2';
  return (
    <View style={[slotStyles.slot, styles.card]}>
      <Text style={[slotStyles.numberLabel, { fontFamily: fonts.uiBold, color: colors.ink2 }]}>
        {t('auth.panel.localNumber')}
      </Text>
      <View
        role="progressbar"
        aria-label={text}
        testID="auth.one-click.number-loading"
        style={[slotStyles.numberField, { backgroundColor: surface.fieldFill, borderColor }]}
      >
        <View style={[styles.badge, { backgroundColor: isDark ? 'rgba(255,255,255,0.08)' : '#F2F0EB' }]}>
          <Spinner silent size="small" color={colors.accent} />
        </View>
        <View style={styles.lane}>
          <NumberShimmer />
        </View>
      </View>
      <Text style={[styles.note, { fontFamily: fonts.ui, color: colors.ink3 }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'center', gap: 7 },
  badge: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  lane: { flex: 1 },
  note: { fontSize: 12, lineHeight: 16 },
});
