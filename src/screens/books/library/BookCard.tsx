import { StyleSheet, View } from 'react-native';
import type { LibraryBookSummary } from '../../../core/records/library';
import { type Translate, useUiLocale } from '../../../i18n/uiLocale';
import { ChevronRight } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { BookLine, BookName } from '../BookLine';
import { LibraryBookCover } from './LibraryBookCover';
import { LibraryBadge, LibraryCard, libraryStyles } from './LibraryCard';
import { LibraryProgress } from './LibraryMeters';
import { useLibraryDesign } from './libraryDesign';
import { fmtNumber, percentOf } from './libraryRules';
import { daysFromToday, parseDate } from './reviewDates';

function lastStudied(text: string | undefined, t: Translate): string {
  const date = parseDate(text);
  if (!date) return t('library.notStarted');
  const days = -daysFromToday(date);
  return days <= 0 ? t('library.lastToday') : t('library.lastDaysAgo', { days });
}

interface Props {
  book: LibraryBookSummary;
  /** The goal of new words a day, which counts for the active book. */
  dailyNewWords: number;
  onPress(): void;
}

/** A book that the learner has studied, with how far and how well. */
export function BookCard({ book, dailyNewWords, onPress }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const design = useLibraryDesign();
  const { name, counts, totalWords, isActive } = book;
  const studied = lastStudied(book.lastStudiedAt, t);
  return (
    <Tap label={name} onPress={onPress} pressedStyle={{ opacity: 0.85 }}>
      <LibraryCard>
        <BookLine
          cover={<LibraryBookCover id={book.id} name={name} cover={book.bookCover} width={40} height={54} />}
          end={<ChevronRight color={colors.inkFaint} size={16} strokeWidth={2.4} />}
        >
          <View style={styles.head}>
            <BookName large>{name}</BookName>
            {isActive && <LibraryBadge text={t('library.badge.active')} color={design.accentDeep} />}
            {!isActive && book.completed && (
              <LibraryBadge text={t('library.badge.completed')} color={design.mastered} />
            )}
          </View>
          <Text numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
            {isActive ? `${t('library.dailyNew', { count: dailyNewWords })} · ${studied}` : studied}
          </Text>
        </BookLine>
        <View style={styles.metrics}>
          <Metric
            title={t('library.progress')}
            percent={percentOf(counts.learned, totalWords)}
            color={design.accent}
            detail={t('library.learnedOf', {
              learned: fmtNumber(counts.learned),
              total: fmtNumber(totalWords),
            })}
          />
          <Metric
            title={t('library.masteryLevel')}
            percent={book.masteryPercent}
            color={design.mastered}
            detail={t('library.weakCounts', {
              fuzzy: counts.fuzzy ?? 0,
              forgotten: counts.forgotten ?? 0,
            })}
          />
        </View>
      </LibraryCard>
    </Tap>
  );
}

interface MetricProps {
  title: string;
  percent: number;
  color: string;
  detail: string;
}

function Metric({ title, percent, color, detail }: MetricProps) {
  const { colors } = useAppTheme();
  const small = [styles.small, { color: colors.ink3 }];
  return (
    <View style={styles.metric}>
      <View style={styles.line}>
        <Text style={small}>{title}</Text>
        <Text style={[styles.percent, libraryStyles.number, { color: colors.ink }]}>{`${percent}%`}</Text>
      </View>
      <LibraryProgress percent={percent} color={color} />
      <Text numberOfLines={1} style={small}>
        {detail}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  small: { fontSize: 11.5, lineHeight: 16 },
  metrics: { flexDirection: 'row', gap: 16 },
  metric: { flex: 1, minWidth: 0, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  percent: { fontSize: 13, lineHeight: 18 },
});
