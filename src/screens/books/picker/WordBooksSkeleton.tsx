import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LiveView } from '../../../ui/LiveView';
import { SkeletonBar } from '../../../ui/SkeletonBar';
import { SkeletonPulse } from '../../../ui/SkeletonPulse';
import { Spinner } from '../../../ui/Spinner';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

const Row = ({ faded = 0 }: { faded?: number }) => (
  <View style={[styles.row, { opacity: 1 - faded }]}>
    <SkeletonBar width={34} height={46} radius={7} />
    <View style={styles.texts}>
      <SkeletonBar width="52%" height={13} />
      <SkeletonBar width="34%" height={10} />
    </View>
  </View>
);

/** Placeholders in the shape of the books that are loading. */
export function WordBooksSkeleton() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <LiveView live="status" aria-label={t('study.syncingBooks')} accessible style={styles.page}>
      <SkeletonPulse style={styles.shapes}>
        <AppSheetCardGroup>
          <Row />
          <View style={styles.bar}>
            <SkeletonBar height={8} />
          </View>
        </AppSheetCardGroup>
        <AppSheetCardGroup>
          {[0, 1, 2].map((row) => (
            <Row key={row} faded={row * 0.22} />
          ))}
        </AppSheetCardGroup>
      </SkeletonPulse>
      <View style={styles.wait}>
        <Spinner silent size="small" color={colors.ink3} />
        <Text style={[styles.text, { color: colors.ink3 }]}>{t('study.syncingBooks')}</Text>
      </View>
    </LiveView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 6 },
  shapes: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  texts: { flex: 1, gap: 8 },
  bar: { paddingHorizontal: 14, paddingBottom: 16 },
  wait: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 18 },
  text: { fontSize: 12, lineHeight: 18 },
});
