/*
 * Lays out five figures of the learner side by side in cells of equal width. The values arrive as
 * finished texts, so nothing is formatted here.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { LearnerFigures } from './learnerFigures';

/**
 * Pairs a field of the figures with its label, from left to right. The const assertion keeps the
 * literal names, which lets the compiler check both the field and the message key.
 */
const CELLS = [
  ['mastered', 'profile.mastered'],
  ['handwritten', 'profile.handwritten'],
  ['studyTime', 'profile.studyTime'],
  ['streakDays', 'profile.streakDays'],
  ['level', 'profile.level'],
] as const;

export function StatsRow({ figures }: { figures: LearnerFigures }) {
  const { t } = useUiLocale();
  return (
    <View style={styles.row}>
      {CELLS.map(([name, label]) => (
        <ProfileStat key={name} value={figures[name]} label={t(label)} />
      ))}
    </View>
  );
}

function ProfileStat({ value, label }: { value: string; label: string }) {
  const { colors, fonts } = useAppTheme();
  // A long text shrinks instead of wrapping, down to 75 percent: the value's size of 18 can fall
  // to 13.5.
  const fitting = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.75 };
  return (
    <View style={styles.cell}>
      <Text {...fitting} style={[styles.value, { fontFamily: fonts.latinBold, color: colors.ink }]}>
        {value}
      </Text>
      <Text {...fitting} style={[styles.label, { color: colors.ink3 }]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 4 },
  cell: { flex: 1, minWidth: 0, alignItems: 'center', gap: 2, paddingHorizontal: 2 },
  value: { fontSize: 18, lineHeight: 24, fontVariant: ['tabular-nums'] },
  label: { fontSize: 11, lineHeight: 15 },
});
