import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { RailRow } from './RailRow';
import type { RouteRowProps } from './RouteCard';
import type { RouteStage } from './routeModel';
import { withAlpha } from './routePalette';

export function StageRow({ stage, station, palette, row, rowRef }: RouteRowProps & { stage: RouteStage }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const line = palette.line(station.index);
  const isFirst = stage.index === 0;
  const count = `${stage.doneCount}/${stage.lessons.length}`;
  return (
    <RailRow
      ref={rowRef}
      row={row}
      palette={palette}
      depth={12}
      dot={
        isFirst && (
          <View style={[styles.halo, { backgroundColor: palette.halo }]}>
            <View style={[styles.dot, { backgroundColor: line }]} />
          </View>
        )
      }
    >
      <View style={[styles.stage, !isFirst && { paddingTop: 16 }]}>
        <View style={styles.head}>
          <AcademyText style={[styles.badge, { color: line, backgroundColor: withAlpha(line, 12) }]}>
            {t('scenario.line.level', { n: stage.index + 1 })}
          </AcademyText>
          <AcademyText role="heading" numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
            {stage.title}
          </AcademyText>
          <Num style={[styles.count, { color: stage.complete ? colors.olive : line }]}>{count}</Num>
        </View>
        {stage.goal !== '' && (
          <AcademyText numberOfLines={2} style={[styles.goal, { color: colors.ink3 }]}>
            {stage.goal}
          </AcademyText>
        )}
      </View>
    </RailRow>
  );
}

const styles = StyleSheet.create({
  halo: { width: 16, height: 16, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
  stage: { paddingBottom: 6, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: {
    fontSize: 11,
    lineHeight: 16,
    fontWeight: '800',
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 8,
    overflow: 'hidden',
  },
  title: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '800' },
  count: { fontSize: 13, fontWeight: '700' },
  goal: { fontSize: 12, lineHeight: 18 },
});
