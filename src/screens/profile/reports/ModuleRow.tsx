import { StyleSheet, View } from 'react-native';
import type { ModuleStat } from '../../../core/records/progress';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import {
  ArrowLeftRight,
  BookOpen,
  Grid3x3,
  type Icon,
  KeyboardIcon,
  Layers,
  Pencil,
} from '../../../ui/icons';
import { AppListMetrics } from '../../../ui/settings/AppListMetrics';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { formatStudyDuration } from '../kit/formatStudyDuration';
import { ProfileSageTrack } from '../kit/ProfileSageTrack';

const MODULES: Record<string, [Icon, MessageKey] | undefined> = {
  classroom: [BookOpen, 'profile.mod.classroom'],
  vocabulary: [BookOpen, 'profile.mod.vocab'],
  write: [Pencil, 'profile.mod.write'],
  typing: [KeyboardIcon, 'profile.mod.type'],
  origami: [Layers, 'profile.mod.origami'],
  match: [ArrowLeftRight, 'profile.mod.match'],
  'word-match': [ArrowLeftRight, 'profile.mod.match'],
  eliminate: [Grid3x3, 'profile.mod.eliminate'],
};

interface Props {
  name: string;
  stat: ModuleStat;
  isFirst: boolean;
}

export function ModuleRow({ name, stat, isFirst }: Props) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const { totalCompleted: count, averageAccuracy, totalDuration } = stat;
  const [Drawing, label] = MODULES[name.toLowerCase()] ?? [BookOpen, undefined];
  const duration = totalDuration === undefined ? '—' : formatStudyDuration(totalDuration);
  return (
    <View style={styles.row}>
      {!isFirst && <View style={[styles.line, { backgroundColor: colors.line }]} />}
      <View style={[styles.tile, { backgroundColor: tint(colors.accent, '1F') }]}>
        <Drawing color={colors.accent} size={15} strokeWidth={2.3} />
      </View>
      <View style={styles.copy}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={[styles.name, { color: colors.ink }]}>
            {label ? t(label) : name}
          </Text>
          <Text style={[styles.rate, { fontFamily: fonts.groteskBold, color: colors.accentInk }]}>
            {averageAccuracy === undefined ? '—' : `${Math.round(averageAccuracy)}%`}
          </Text>
        </View>
        <ProfileSageTrack progress={(averageAccuracy ?? 0) / 100} color={colors.accent} />
        <Text style={[styles.meta, { color: colors.ink3 }]}>
          {t('profile.progress.moduleMeta', { count, duration })}
        </Text>
      </View>
    </View>
  );
}

const { iconSide, iconRadius } = AppListMetrics;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 14 },
  line: { position: 'absolute', top: 0, left: iconSide + 26, right: 0, height: hairline },
  tile: {
    width: iconSide,
    height: iconSide,
    borderRadius: iconRadius,
    alignItems: 'center',
    justifyContent: 'center',
  },
  copy: { flex: 1, minWidth: 0, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, minWidth: 0, fontSize: 13.5, lineHeight: 19, fontWeight: '700' },
  rate: { fontSize: 14, lineHeight: 19 },
  meta: { fontSize: 11, lineHeight: 15 },
});
