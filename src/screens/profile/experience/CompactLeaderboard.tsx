import { StyleSheet, View } from 'react-native';
import type { LeaderboardEntry } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { grouped } from '../kit/formatStudyDuration';
import { GrowthCard } from '../kit/GrowthCard';
import { useGrowthSage } from '../kit/growthSage';
import { ProfileSectionTitle } from '../kit/ProfileSectionTitle';

interface Props {
  entries: LeaderboardEntry[];
  currentUserId: string;
}

const SHOWN = 8;
const MEDALS = 3;

export function CompactLeaderboard({ entries, currentUserId }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={{ gap: 10 }}>
      <ProfileSectionTitle title={t('profile.boardTitle')} meta={t('profile.boardMeta')} />
      <GrowthCard hero={false} padded={false}>
        {entries.slice(0, SHOWN).map((entry, place) => (
          <BoardRow
            key={entry.userId}
            entry={entry}
            place={place}
            isMe={currentUserId !== '' && entry.userId === currentUserId}
          />
        ))}
        {entries.length === 0 && (
          <Text style={[styles.empty, { color: colors.ink3 }]}>{t('profile.boardEmpty')}</Text>
        )}
      </GrowthCard>
    </View>
  );
}

function BoardRow({ entry, place, isMe }: { entry: LeaderboardEntry; place: number; isMe: boolean }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const { sage, onFill } = useGrowthSage();
  const badges = [colors.blue, colors.olive, colors.amber, sage, colors.green];
  const name = entry.displayName || entry.username || t('profile.learner');
  const rank = entry.rank > 0 ? entry.rank : place + 1;
  const number = { fontFamily: fonts.groteskBold };
  return (
    <View
      accessible
      role="group"
      aria-label={t('profile.rankA11y', { rank, name, level: entry.level })}
      style={[
        styles.row,
        place > 0 && { borderTopWidth: hairline, borderTopColor: colors.line },
        isMe && { backgroundColor: tint(sage, '1F') },
      ]}
    >
      <Text style={[styles.rank, number, { color: place < MEDALS ? colors.amber : colors.inkFaint }]}>
        {rank}
      </Text>
      <View style={[styles.badge, { backgroundColor: badges[place % badges.length] }]}>
        <Text style={[styles.letter, { color: onFill }]}>{[...name.trim()][0] ?? '·'}</Text>
      </View>
      <Text numberOfLines={1} style={[styles.name, { color: colors.ink }]}>
        {isMe ? t('profile.me') : name}
      </Text>
      <Text style={[styles.xp, number, { color: colors.ink2 }]}>{grouped(entry.totalXp)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14 },
  rank: { minWidth: 22, fontSize: 14, lineHeight: 19, textAlign: 'center' },
  badge: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: 13, lineHeight: 18, fontWeight: '800' },
  name: { flex: 1, minWidth: 0, fontSize: 13.5, lineHeight: 19, fontWeight: '600' },
  xp: { fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'] },
  empty: { padding: 18, fontSize: 13, lineHeight: 19, textAlign: 'center' },
});
