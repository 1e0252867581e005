import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { GradientPill } from '../../../ui/GradientPill';
import { CloudOff } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The day's words could not be fetched. */
export function PrepFailure({ onRetry }: { onRetry(): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={styles.failure}>
      <CloudOff size={38} strokeWidth={1.7} color={colors.ink3} />
      <Text role="heading" style={[styles.title, { color: colors.ink }]}>
        {t('study.prep.failedTitle')}
      </Text>
      <Text style={[styles.message, { color: colors.ink2 }]}>{t('study.prep.failedMessage')}</Text>
      <View style={styles.retry}>
        <GradientPill
          gradientColors={[colors.accent, colors.accentInk]}
          label={t('study.prep.retry')}
          onPress={onRetry}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 16, fontSize: 18, lineHeight: 26, fontWeight: '700', textAlign: 'center' },
  message: { marginTop: 6, maxWidth: 290, fontSize: 13, lineHeight: 20, textAlign: 'center' },
  retry: { marginTop: 24, alignSelf: 'stretch' },
});
