/*
 * Sums up a day's study entries in a card and puts a filter control below it. The totals, the
 * estimate of minutes left, the strip of coloured pieces and the counts per kind are derived from
 * the entries at each render. The chosen filter is held by the parent, which gets the next value
 * through a callback and passes it back in.
 */
import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../../core/device/haptics';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { AppSheetCardGroup } from '../../../../ui/sheet/AppSheetCardGroup';
import { AppSheetSegment } from '../../../../ui/sheet/AppSheetSegment';
import { sheetPalette } from '../../../../ui/sheet/sheetPalette';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import type { TodayEntry } from './todayEntry';

export type WordFilter = 'all' | 'new' | 'review';

/**
 * The order here is the order of the segments. The literal types let each value index the counts
 * and complete a message key.
 */
const FILTERS = ['all', 'new', 'review'] as const;
/**
 * Two words left give 2.4, shown as 2 minutes; three give 3.6, shown as 4. The result is rounded
 * and kept at 1 or more.
 */
const MINUTES_A_WORD = 1.2;
const PENDING_REVIEW = 'rgba(188,138,47,0.3)';

interface Props {
  /**
   * Pass the unfiltered list: the progress and the counts on the segments are taken from it, so a
   * filtered one would shrink them.
   */
  entries: TodayEntry[];
  filter: WordFilter;
  onFilter(filter: WordFilter): void;
}

/** How far the run has got. */
export function TodayOverview({ entries, filter, onFilter }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const total = entries.length;
  const done = entries.filter(({ completed }) => completed).length;
  // At zero the estimate is not rendered, since its lower limit of 1 would otherwise promise
  // another minute after the last word.
  const left = total - done;
  // The keys have to match the filter values, because the segment labels look their number up by
  // value.
  const counts = {
    all: total,
    new: entries.filter(({ kind }) => kind === 'new').length,
    review: entries.filter(({ kind }) => kind === 'review').length,
  };
  // The order of the checks matters: a completed word that is on screen again shows as current,
  // not as done. Only words that are neither current nor completed are told apart by kind.
  const fillOf = ({ current, completed, kind }: TodayEntry) => {
    if (current) return sheetPalette.sage;
    if (completed) return colors.green;
    return kind === 'review' ? PENDING_REVIEW : colors.glassLine;
  };
  return (
    <>
      <AppSheetCardGroup style={styles.card}>
        <View style={styles.head}>
          <Text style={[styles.small, { color: colors.ink3 }]}>{t('study.todayList.krDone')}</Text>
          <Text style={[styles.count, { color: colors.ink }]}>
            {done}
            <Text style={[styles.small, { color: colors.ink3 }]}>{` / ${total}`}</Text>
          </Text>
          <View style={styles.space} />
          {left > 0 && (
            <Text style={[styles.small, { color: colors.ink3 }]}>
              {t('study.todayList.krMinutes', { minutes: Math.max(1, Math.round(left * MINUTES_A_WORD)) })}
            </Text>
          )}
        </View>
        <View
          role="progressbar"
          aria-label={t('study.wordList.completed', { done, total })}
          aria-valuemin={0}
          aria-valuemax={total}
          aria-valuenow={done}
          style={styles.strip}
        >
          {entries.map((entry) => (
            <View key={entry.id} style={[styles.piece, { backgroundColor: fillOf(entry) }]} />
          ))}
        </View>
        <View style={styles.legend}>
          <Legend tint={colors.blue} label={t('study.wordKind.new')} count={counts.new} />
          <Legend tint={colors.amber} label={t('study.wordKind.review')} count={counts.review} />
        </View>
      </AppSheetCardGroup>
      <AppSheetSegment
        embedded={false}
        options={FILTERS.map((value) => ({
          value,
          label: `${t(`study.wordKind.${value}`)} ${counts[value]}`,
        }))}
        value={filter}
        onChange={(next) => {
          haptics.selection();
          onFilter(next);
        }}
      />
    </>
  );
}

/**
 * The tint colours the dot alone; the label and the count keep the muted ink of the card.
 */
function Legend({ tint, label, count }: { tint: string; label: string; count: number }) {
  const { colors } = useAppTheme();
  return (
    <Text style={[styles.small, { color: colors.ink3 }]}>
      <Text style={{ color: tint }}>{'● '}</Text>
      {`${label} ${count}`}
    </Text>
  );
}

/**
 * Pieces share the strip's width equally through flex, so they get narrower as the run gets
 * longer. The tabular figures keep digits equally wide when numbers change.
 */
const styles = StyleSheet.create({
  card: { padding: 14, gap: 10 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 7 },
  small: { fontSize: 11.5, lineHeight: 16, fontVariant: ['tabular-nums'] },
  count: { fontSize: 18, lineHeight: 24, fontWeight: '700', fontVariant: ['tabular-nums'] },
  space: { flex: 1 },
  strip: { flexDirection: 'row', gap: 3 },
  piece: { flex: 1, height: 6, borderRadius: 3 },
  legend: { flexDirection: 'row', gap: 14 },
});
