import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BookCopy } from '../../../ui/icons';
import { appSheetListCard } from '../../../ui/sheet/appSheetListCard';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { percentOf } from '../library/libraryRules';
import type { TextbookSeries } from './bookSeries';
import { MiniBar } from './MiniBar';

const FILLS = ['#4E655E', '#4A6DA7', '#BC8A2F', '#38875F', '#5B6FA8'];

interface Props {
  series: TextbookSeries;
  /** Its place among the tiles, which gives it its colour. */
  place: number;
  holdsCurrent: boolean;
  onPress(): void;
}

export function SeriesTile({ series: { name, books }, place, holdsCurrent, onPress }: Props) {
  const { t } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  const total = books.reduce((sum, { totalWords = 0 }) => sum + totalWords, 0);
  const mastered = books.reduce((sum, { masteredWords = 0 }) => sum + masteredWords, 0);
  const volumes = t('study.books.volumes', { count: books.length });
  return (
    <Tap
      label={name}
      onPress={onPress}
      style={[appSheetListCard(isDark), styles.tile]}
      pressedStyle={{ opacity: 0.8 }}
    >
      <View style={[styles.icon, { backgroundColor: FILLS[place % FILLS.length] }]}>
        <BookCopy color="#FFFFFF" size={17} strokeWidth={2.2} />
      </View>
      <Text numberOfLines={1} style={[styles.name, { color: colors.ink }]}>
        {name}
      </Text>
      <Text numberOfLines={2} style={[styles.small, { color: colors.ink3 }]}>
        {holdsCurrent ? `${volumes} · ${t('study.includesCurrent')}` : volumes}
      </Text>
      <View style={styles.line}>
        <MiniBar value={mastered} total={total} />
        <Text style={[styles.small, styles.percent, { color: colors.ink3 }]}>
          {`${percentOf(mastered, total)}%`}
        </Text>
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  // Two to a row; a last one alone is as wide as the others.
  tile: { flexGrow: 0, flexBasis: '48.6%', minWidth: 0, borderRadius: 18, padding: 13, gap: 2 },
  icon: { width: 34, height: 34, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: 7, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  small: { fontSize: 11, lineHeight: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 7, marginTop: 'auto' },
  percent: { fontVariant: ['tabular-nums'] },
});
