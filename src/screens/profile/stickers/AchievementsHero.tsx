/*
 * Draws the card at the top of the achievements page from the sticker wall alone. On the left
 * stand the collected tiers and a summary; on the right up to three earned stickers form a fan.
 * Below, one cell for each of four tiers tells how many series have got that far. It neither loads
 * nor changes anything.
 */
import { StyleSheet, View } from 'react-native';
import type { StickerWall } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { grouped } from '../kit/formatStudyDuration';
import { GrowthCard } from '../kit/GrowthCard';
import { StickerBadge } from './StickerBadge';
import { STICKER_INK } from './stickerInk';
import { stickerText } from './stickerText';
import { wallOrder } from './wallRules';

/**
 * Places in the fan, best sticker first: the largest sits in the middle, the next to its left and
 * the third to its right. The box styled fan fits these numbers: the third place ends at 76 + 42 =
 * 118, exactly its width, and the lowest edge, 22 + 46 = 68, stays within its height of 76.
 */
const FAN = [
  { left: 30, top: 8, size: 56, rotation: -4 },
  { left: 0, top: 22, size: 46, rotation: -12 },
  { left: 76, top: 24, size: 42, rotation: 10 },
];

export function AchievementsHero({ wall }: { wall: StickerWall }) {
  const { t } = useUiLocale();
  const { colors, fonts, isDark } = useAppTheme();
  const { tierName } = stickerText(t);
  // Series without a tier are left out, so the fan shows nothing that has not been earned; the
  // others keep the order of wallOrder.
  const best = wallOrder(wall).filter(({ tier }) => tier > 0);
  const number = { fontFamily: fonts.groteskBold };
  return (
    <GrowthCard>
      <View style={styles.top}>
        <View style={styles.copy}>
          <Text style={[styles.kicker, { color: colors.ink3 }]}>{t('sticker.hero.collected')}</Text>
          <Text style={[styles.count, number, { color: colors.ink }]}>
            {wall.earnedTiers}
            <Text style={[styles.total, number, { color: colors.inkFaint }]}>{` / ${wall.totalTiers}`}</Text>
          </Text>
          <Text style={[styles.summary, { color: colors.ink3 }]}>
            {t('sticker.hero.summary', {
              unlocked: wall.unlockedSeries,
              total: wall.series.length,
              xp: grouped(wall.xpAwarded),
            })}
          </Text>
        </View>
        <View aria-hidden style={styles.fan}>
          {FAN.map(({ left, top, size, rotation }, place) => {
            const series = best[place];
            // With fewer than three earned series the remaining places stay empty. Otherwise
            // zIndex runs 3, 2, 1, which keeps the first sticker in front although it is drawn
            // first.
            if (!series) return null;
            return (
              <View key={series.id} style={{ position: 'absolute', left, top, zIndex: 3 - place }}>
                <StickerBadge
                  series={series.id}
                  tier={series.tier}
                  size={size}
                  rotation={rotation}
                  hideNumeral
                />
              </View>
            );
          })}
        </View>
      </View>
      <View style={styles.tiers}>
        {[1, 2, 3, 4].map((tier) => (
          <View key={tier} style={[styles.tier, { backgroundColor: isDark ? '#1A1815' : STICKER_INK.board }]}>
            <StickerBadge series="vocab" tier={tier} size={26} />
            <Text numberOfLines={1} style={[styles.tierText, { color: colors.ink2 }]}>
              {`${tierName(tier)} ${wall.series.filter((series) => series.tier >= tier).length}`}
            </Text>
          </View>
        ))}
      </View>
    </GrowthCard>
  );
}

/**
 * The four cells share the row equally through flex 1, and minWidth 0 lets a long tier name be cut
 * to one line rather than widen its cell. The counts in them add up across tiers: a series at tier
 * 3 is counted under 1, 2 and 3, so series at tiers 0, 1 and 3 give 2, 1, 1 and 0.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  copy: { flex: 1, minWidth: 0, gap: 2 },
  kicker: { fontSize: 11, lineHeight: 16, fontWeight: '700' },
  count: { fontSize: 34, lineHeight: 42, fontVariant: ['tabular-nums'] },
  total: { fontSize: 16, lineHeight: 42 },
  summary: { fontSize: 11, lineHeight: 16 },
  fan: { width: 118, height: 76 },
  tiers: { flexDirection: 'row', gap: 6 },
  tier: { flex: 1, minWidth: 0, alignItems: 'center', gap: 5, paddingVertical: 9, borderRadius: 14 },
  tierText: { fontSize: 10, lineHeight: 14, fontWeight: '600' },
});
