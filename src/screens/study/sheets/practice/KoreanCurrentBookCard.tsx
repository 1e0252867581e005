import { Pressable, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { ArrowUpDown, CalendarDays, type Icon, List } from '../../../../ui/icons';
import { AppSheetCardGroup } from '../../../../ui/sheet/AppSheetCardGroup';
import { sheetPalette, useSheetColors } from '../../../../ui/sheet/sheetPalette';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { BookCover } from '../../../books/picker/BookCover';

interface Props {
  name: string;
  learned?: number;
  total?: number;
  todayDetail: string;
  planDetail: string;
  onOpenBooks(): void;
  onOpenTodayList(): void;
  onOpenPlan(): void;
}

/** The book that the words come from, with today's words and the plan under it. */
export function KoreanCurrentBookCard(props: Props) {
  const { name, learned, total } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const hasProgress = learned !== undefined && total !== undefined;
  return (
    <AppSheetCardGroup style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('study.wordBooks')}
        accessibilityValue={{ text: name }}
        onPress={props.onOpenBooks}
        style={styles.book}
      >
        <BookCover name={name} width={40} height={54} />
        <View style={styles.texts}>
          <Text style={[styles.small, { color: colors.ink3 }]}>{t('study.currentBook')}</Text>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.8}
            style={[styles.name, { color: colors.ink }]}
          >
            {name}
          </Text>
          {hasProgress && <Progress percent={total > 0 ? Math.round((learned / total) * 100) : 0} />}
        </View>
        <SwitchPill />
      </Pressable>
      <View style={styles.tiles}>
        <Tile
          icon={List}
          title={t('study.todayList')}
          detail={props.todayDetail}
          onPress={props.onOpenTodayList}
        />
        <Tile
          icon={CalendarDays}
          title={t('study.learningPlan')}
          detail={props.planDetail}
          onPress={props.onOpenPlan}
        />
      </View>
    </AppSheetCardGroup>
  );
}

function Progress({ percent }: { percent: number }) {
  const { colors } = useAppTheme();
  const { trackOff } = useSheetColors();
  return (
    <View style={styles.progress}>
      <View style={[styles.track, { backgroundColor: trackOff }]}>
        <View style={[styles.done, { width: `${percent}%` }]} />
      </View>
      <Text style={[styles.small, styles.percent, { color: colors.ink3 }]}>{`${percent}%`}</Text>
    </View>
  );
}

function SwitchPill() {
  const { t } = useUiLocale();
  const { sageFill, sageInk } = useSheetColors();
  return (
    <View style={[styles.pill, { backgroundColor: sageFill }]}>
      <ArrowUpDown size={12} strokeWidth={2.5} color={sageInk} />
      <Text style={[styles.pillLabel, { color: sageInk }]}>{t('study.practice.switchBook')}</Text>
    </View>
  );
}

interface TileProps {
  icon: Icon;
  title: string;
  detail: string;
  onPress(): void;
}

function Tile({ icon: Sign, title, detail, onPress }: TileProps) {
  const { colors } = useAppTheme();
  const { nested, sageInk } = useSheetColors();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={detail}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, { backgroundColor: nested, opacity: pressed ? 0.75 : 1 }]}
    >
      <Sign size={17} strokeWidth={2.2} color={sageInk} />
      <View style={styles.texts}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
          style={[styles.tileTitle, { color: colors.ink }]}
        >
          {title}
        </Text>
        <Text numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
          {detail}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 12 },
  book: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  small: { fontSize: 11, lineHeight: 16 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '700' },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' },
  done: { height: 4, borderRadius: 2, backgroundColor: sheetPalette.sage },
  percent: { fontVariant: ['tabular-nums'] },
  pill: {
    height: 30,
    borderRadius: 15,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  pillLabel: { fontSize: 11.5, fontWeight: '700' },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: {
    flex: 1,
    minWidth: 0,
    minHeight: 56,
    borderRadius: 13,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  tileTitle: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
});
