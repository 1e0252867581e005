import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { WifiOff } from '../../../ui/icons';
import { SkeletonBar } from '../../../ui/SkeletonBar';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from './GrowthCard';
import { useGrowthSage } from './growthSage';

const StateCard = ({ children }: { children: ReactNode }) => <GrowthCard hero={false}>{children}</GrowthCard>;

/** Shown while a page's main answer is loaded for the first time. */
export function ProfileLoadingCard({ message }: { message: string }) {
  const { colors } = useAppTheme();
  return (
    <StateCard>
      <View accessible role="progressbar" aria-label={message} style={styles.loading}>
        {(['100%', '82%', '58%'] as const).map((width) => (
          <SkeletonBar key={width} width={width} height={14} radius={7} />
        ))}
        <Text style={[styles.note, { color: colors.ink3 }]}>{message}</Text>
      </View>
    </StateCard>
  );
}

/** Shown when a page's main answer failed and there is no older one. */
export function ProfileErrorCard({ message, onRetry }: { message?: string; onRetry(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { sage, onFill } = useGrowthSage();
  return (
    <StateCard>
      <View style={styles.error}>
        <WifiOff color={colors.amber} size={26} strokeWidth={2} />
        <Text style={[styles.title, { color: colors.ink }]}>{t('profile.loadFailed')}</Text>
        <Text style={[styles.note, styles.centred, { color: colors.ink3 }]}>
          {message || t('common.loadFailed')}
        </Text>
        <Tap
          label={t('common.retry')}
          onPress={onRetry}
          style={[styles.retry, { backgroundColor: sage }]}
          pressedStyle={{ opacity: 0.86 }}
        >
          <Text style={[styles.retryText, { color: onFill }]}>{t('common.retry')}</Text>
        </Tap>
      </View>
    </StateCard>
  );
}

const styles = StyleSheet.create({
  loading: { minHeight: 88, gap: 10 },
  error: { alignItems: 'center', gap: 10 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  note: { fontSize: 12, lineHeight: 18 },
  centred: { textAlign: 'center' },
  retry: { minHeight: 32, paddingHorizontal: 18, borderRadius: 16, justifyContent: 'center' },
  retryText: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
});
