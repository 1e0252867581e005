import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { liveRegion } from '../../platform/liveRegion';
import { SkeletonBar } from '../../ui/SkeletonBar';
import { SkeletonPulse } from '../../ui/SkeletonPulse';
import { tint } from '../../ui/styleHelpers';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** In place of the tab bar while a word is loading. */
export function DetailTabsSkeleton() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <SkeletonPulse
      {...liveRegion('status')}
      aria-label={t('common.loading')}
      style={[styles.tabs, { backgroundColor: tint(colors.ink, '0F') }]}
    >
      {[0, 1, 2, 3, 4, 5].map((cell) => (
        <View key={cell} style={styles.cell}>
          <SkeletonBar height={10} />
        </View>
      ))}
    </SkeletonPulse>
  );
}

function Card({ children }: { children: ReactNode }) {
  const { colors } = useAppTheme();
  return <View style={[styles.card, { backgroundColor: tint(colors.ink, '08') }]}>{children}</View>;
}

/** In place of the meaning and two examples. */
export function DetailContentSkeleton() {
  return (
    <SkeletonPulse aria-hidden style={styles.content}>
      <Card>
        <View style={styles.chips}>
          <SkeletonBar width={58} height={20} radius={10} />
          <SkeletonBar width={48} height={20} radius={10} />
        </View>
        <SkeletonBar />
        <SkeletonBar />
        <SkeletonBar width={170} />
      </Card>
      <SkeletonBar width={44} />
      {[0, 1].map((example) => (
        <Card key={example}>
          <SkeletonBar height={13} />
          <SkeletonBar width={150} height={10} />
        </Card>
      ))}
    </SkeletonPulse>
  );
}

const styles = StyleSheet.create({
  tabs: { height: 36, borderRadius: 18, flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1, paddingHorizontal: 10 },
  content: { gap: 14 },
  card: { borderRadius: 16, padding: 14, gap: 10 },
  chips: { flexDirection: 'row', gap: 8 },
});
