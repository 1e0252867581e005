import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { ArrowUpDown, CalendarDays, type Icon, List } from '../../../../ui/icons';
import { AppSheetCardGroup } from '../../../../ui/sheet/AppSheetCardGroup';
import { sheetPalette, useSheetColors } from '../../../../ui/sheet/sheetPalette';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { BookLine, BookName } from '../../../books/BookLine';
import { LibraryProgress } from '../../../books/library/LibraryMeters';
import { percentOf } from '../../../books/library/libraryRules';
import { BookCover } from '../../../books/picker/BookCover';
import { SwitchPill } from '../../../books/SwitchPill';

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
      <Tap label={t('study.wordBooks')} value={name} onPress={props.onOpenBooks}>
        <BookLine
          cover={<BookCover name={name} width={40} height={54} />}
          end={<SwitchPill label={t('study.practice.switchBook')} icon={ArrowUpDown} />}
        >
          <Text style={[styles.small, { color: colors.ink3 }]}>{t('study.currentBook')}</Text>
          <BookName large>{name}</BookName>
          {hasProgress && <Progress percent={percentOf(learned, total)} />}
        </BookLine>
      </Tap>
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
  return (
    <View style={styles.progress}>
      <View style={styles.bar}>
        <LibraryProgress percent={percent} color={sheetPalette.sage} />
      </View>
      <Text style={[styles.small, styles.percent, { color: colors.ink3 }]}>{`${percent}%`}</Text>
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
    <Tap
      label={title}
      hint={detail}
      onPress={onPress}
      style={[styles.tile, { backgroundColor: nested }]}
      pressedStyle={{ opacity: 0.75 }}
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
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={1}
          style={[styles.small, { color: colors.ink3 }]}
        >
          {detail}
        </Text>
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 12 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  small: { fontSize: 11, lineHeight: 16 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { flex: 1 },
  percent: { fontVariant: ['tabular-nums'] },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: {
    flex: 1,
    minWidth: 0,
    minHeight: 56,
    borderRadius: 13,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  tileTitle: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
});
