import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StableCard } from '../kit/StableCard';

export function RouteSectionHead({ meta }: { meta: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={styles.head}>
      <AcademyText role="heading" aria-level={2} style={[styles.heading, { color: colors.ink }]}>
        {t('academy.route')}
      </AcademyText>
      <AcademyText style={[styles.meta, { color: colors.greenInk }]}>{meta}</AcademyText>
    </View>
  );
}

export function RetryCard({ label, onRetry }: { label: string; onRetry(): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <StableCard style={styles.card}>
      <AcademyText numberOfLines={2} style={[styles.text, { color: colors.ink2 }]}>
        {label}
      </AcademyText>
      <Tap label={t('exam.pane.retryNamed', { label })} room={8} onPress={onRetry}>
        <AcademyText style={[styles.retry, { color: colors.accentInk }]}>{t('common.retry')}</AcademyText>
      </Tap>
    </StableCard>
  );
}

export function EmptyCard({ label }: { label: string }) {
  const { colors } = useAppTheme();
  return (
    <StableCard style={styles.card}>
      <AcademyText style={[styles.text, styles.centered, { color: colors.ink3 }]}>{label}</AcademyText>
    </StableCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '800' },
  meta: { fontSize: 13, fontWeight: '700' },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  text: { flex: 1, fontSize: 13, lineHeight: 19 },
  centered: { textAlign: 'center' },
  retry: { fontSize: 13, lineHeight: 19, fontWeight: '800' },
});
