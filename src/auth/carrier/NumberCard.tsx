import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Text } from '../../ui/Text';
import { authLayout } from '../kit/authMetrics';
import { useAuthTheme } from '../kit/useAuthTheme';
import { NumberShimmer } from './NumberShimmer';

/** Where the carrier's page will show the number of this phone. */
export function NumberCard() {
  const { t } = useUiLocale();
  const { colors, surface, fonts, isDark } = useAuthTheme();
  const text = t('auth.panel.identifying');
  const borderColor = isDark ? 'rgba(255,255,255,0.16)' : '#E2DDD2';
  return (
    <View style={styles.card}>
      <Text style={[styles.label, { fontFamily: fonts.uiBold, color: colors.ink2 }]}>
        {t('auth.panel.localNumber')}
      </Text>
      <View
        role="progressbar"
        aria-label={text}
        testID="auth.one-click.number-loading"
        style={[styles.field, { backgroundColor: surface.fieldFill, borderColor }]}
      >
        <View style={[styles.badge, { backgroundColor: isDark ? 'rgba(255,255,255,0.08)' : '#F2F0EB' }]}>
          <ActivityIndicator size="small" color={colors.accent} />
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
  card: { height: authLayout.cardHeight, marginTop: 12, justifyContent: 'center', gap: 7 },
  label: { fontSize: 13, lineHeight: 17, fontWeight: '700' },
  field: {
    height: authLayout.fieldHeight,
    borderRadius: authLayout.fieldRadius,
    borderWidth: 1.5,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  badge: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  lane: { flex: 1 },
  note: { fontSize: 12, lineHeight: 16 },
});
