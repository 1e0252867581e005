/*
 * Shows up to two cards for the series nearest to their next tier, or a short text if there are
 * none. Candidates are picked from the wall on each render. Every card sets the present sticker
 * beside a ghost of the next one, with a progress bar beneath, and reports a tap by the id of its
 * series.
 */
import { StyleSheet, View } from 'react-native';
import type { StickerSeries, StickerWall } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ArrowRight } from '../../../ui/icons';
import { PressableScale } from '../../../ui/PressableScale';
import { contentCardShadow } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from '../kit/GrowthCard';
import { StickerBadge } from './StickerBadge';
import { StickerProgressBar } from './StickerMeters';
import { stickerText } from './stickerText';
import { clampTier } from './stickerTiers';
import { segmentProgress, wallOrder } from './wallRules';

interface Props {
  wall: StickerWall;
  onSelect(seriesId: string): void;
}

/** The two series that are closest to their next tier. */
export function AlmostThere({ wall, onSelect }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  // Only series between two tiers qualify: tier 0 has not begun, and a tier equal to the number of
  // thresholds has nothing left to reach. With four thresholds, tiers 1 to 3 pass. Progress of
  // 0.4, 0.9 and 0.7 then gives the cards 0.9 and 0.7. Equal progress keeps the order of
  // wallOrder, as sort is stable, and since filter makes a new array, sorting leaves the wall's
  // own list alone.
  const soon = wallOrder(wall)
    .filter(({ tier, thresholds }) => tier > 0 && tier < thresholds.length)
    .sort((a, b) => segmentProgress(b) - segmentProgress(a))
    .slice(0, 2);
  if (soon.length === 0) {
    return (
      <GrowthCard hero={false}>
        <Text style={[styles.empty, { color: colors.ink3 }]}>{t('sticker.soon.empty')}</Text>
      </GrowthCard>
    );
  }
  // A single card gets an empty half beside it; without that, flex 1 would stretch it over the
  // whole row.
  return (
    <View style={styles.row}>
      {soon.map((series) => (
        <SoonCard key={series.id} series={series} onSelect={onSelect} />
      ))}
      {soon.length === 1 && <View style={styles.half} />}
    </View>
  );
}

function SoonCard({ series, onSelect }: { series: StickerSeries } & Pick<Props, 'onSelect'>) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const text = stickerText(t);
  // A series at tier 2 shows the ghost of tier 3. The filter above lets no finished series
  // through, so there is a next tier to show.
  const next = clampTier(series.tier + 1);
  // The styles are spread into one object, in which later entries win, so the theme's colours come
  // last.
  return (
    <PressableScale
      onPress={() => onSelect(series.id)}
      style={{
        ...styles.half,
        ...styles.card,
        ...contentCardShadow(),
        backgroundColor: colors.paper,
        borderColor: colors.line,
      }}
    >
      <View style={styles.stickers}>
        <StickerBadge series={series.id} tier={series.tier} size={42} hideNumeral />
        <ArrowRight color={colors.inkFaint} size={14} strokeWidth={2.4} />
        <StickerBadge series={series.id} tier={next} size={42} ghost hideNumeral />
      </View>
      <Text style={[styles.title, { color: colors.ink }]}>
        {`${text.title(series)} → ${text.tierTitle(series, next)}`}
      </Text>
      <Text style={[styles.small, { color: colors.ink3 }]}>{text.name(series)}</Text>
      <StickerProgressBar progress={segmentProgress(series)} />
      <Text style={[styles.small, { color: colors.ink3 }]}>{text.valueText(series)}</Text>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1, minWidth: 0 },
  card: { borderWidth: hairline, borderRadius: radius.contentCard, padding: 12, gap: 5 },
  stickers: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  title: { fontSize: 12.5, lineHeight: 18, fontWeight: '800' },
  small: { fontSize: 10.5, lineHeight: 15 },
  empty: { fontSize: 13, lineHeight: 19, textAlign: 'center' },
});
