import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useUiLocale } from '../../../i18n/uiLocale';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { grouped } from '../kit/formatStudyDuration';
import { GrowthCard } from '../kit/GrowthCard';
import { useGrowthSage } from '../kit/growthSage';
import { ProfileEmbeddedChips } from '../kit/ProfileChips';

interface Props {
  level: number;
  totalXp: number;
  /** All that the next level begins with. */
  nextLevelXp: number;
  progressPercent: number;
  streakDays: number;
  totalDays: number;
  achievementCount: number;
}

const RADIUS = 42.5;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

export function ExperienceParityCard(props: Props) {
  const { level, totalXp, nextLevelXp, progressPercent, streakDays, totalDays, achievementCount } = props;
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const number = { fontFamily: fonts.groteskBold, color: colors.ink };
  return (
    <GrowthCard>
      <View style={styles.row}>
        <View style={styles.ring}>
          <LevelRing progress={progressPercent / 100} />
          <Text style={[styles.small, { color: colors.ink3 }]}>LV</Text>
          <Text style={[styles.level, number]}>{level}</Text>
        </View>
        <View style={styles.copy}>
          <Text style={[styles.small, { color: colors.ink3 }]}>{t('profile.currentLevel')}</Text>
          <Text style={[styles.total, number]}>{`${grouped(totalXp)} XP`}</Text>
          <Text
            numberOfLines={2}
            adjustsFontSizeToFit
            minimumFontScale={0.8}
            style={[styles.note, { color: colors.ink3 }]}
          >
            {t('profile.xpToNext', { xp: grouped(Math.max(0, nextLevelXp - totalXp)) })}
          </Text>
        </View>
      </View>
      <ProfileEmbeddedChips
        items={[
          { value: streakDays, label: t('profile.streakStudy') },
          { value: totalDays, label: t('profile.totalDays') },
          { value: achievementCount, label: t('profile.earnedAchievementsShort') },
        ]}
      />
    </GrowthCard>
  );
}

function LevelRing({ progress }: { progress: number }) {
  const { sage } = useGrowthSage();
  const done = CIRCUMFERENCE * Math.min(1, Math.max(0, progress));
  const ring = { cx: 46, cy: 46, r: RADIUS, strokeWidth: 7, fill: 'none' };
  return (
    <Svg width={92} height={92} style={StyleSheet.absoluteFill}>
      <Circle {...ring} stroke={tint(sage, '24')} />
      {/* Round ends would leave a dot of an empty one. */}
      {done > 0 && (
        <Circle
          {...ring}
          stroke={sage}
          strokeLinecap="round"
          strokeDasharray={`${done} ${CIRCUMFERENCE}`}
          transform="rotate(-90 46 46)"
        />
      )}
    </Svg>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  ring: { width: 92, height: 92, alignItems: 'center', justifyContent: 'center' },
  copy: { flex: 1, minWidth: 0, gap: 2 },
  small: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
  level: { fontSize: 26, lineHeight: 32 },
  total: { fontSize: 24, lineHeight: 32, fontVariant: ['tabular-nums'] },
  note: { fontSize: 12, lineHeight: 18 },
});
