import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { ChevronRight } from '../../ui/icons';
import { academyCard } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { hairline } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { ReviewHead } from './ReviewHead';
import { dueItemsInScope, itemsInScope, type ReviewScope } from './reviewScopes';
import { useLocalReviewKeys } from './useLocalReviewKeys';
import { useStarterReview } from './useStarterReview';

interface Props {
  lang: string;
  /** What the first of the two rows is called. */
  starterLabel: string;
  onReview(scope: ReviewScope): void;
}

/**
 * What is due in the starter course and in its grammar, a row each.
 * @public So far, what is due stands at the tools of a course, `screens/starter/pane/StarterTools.tsx`.
 */
export function StarterReviewSummary({ lang, starterLabel, onReview }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { enabled, state } = useStarterReview(lang, useLocalReviewKeys(lang));
  const labels: Record<ReviewScope, string> = { starter: starterLabel, grammar: t('review.grammarStarter') };
  const rows = (['starter', 'grammar'] as const)
    .map((scope) => ({
      scope,
      due: dueItemsInScope(state, scope).length,
      learned: itemsInScope(state, scope).length,
    }))
    .filter(({ learned }) => learned > 0);
  if (!enabled || rows.length === 0) return null;
  const due = rows.reduce((sum, row) => sum + row.due, 0);
  return (
    <View style={academyCard(colors)}>
      <View style={styles.head}>
        <ReviewHead
          isDue={due > 0}
          eyebrow={t('review.starterReview')}
          title={due > 0 ? t('review.dueTodayN', { count: due }) : t('review.allCleared')}
        />
      </View>
      {rows.map((row) => (
        <Tap
          key={row.scope}
          disabled={row.due === 0}
          onPress={() => onReview(row.scope)}
          style={[styles.row, { borderTopColor: colors.line }]}
        >
          <Text numberOfLines={1} style={[styles.label, { color: colors.ink }]}>
            {labels[row.scope]}
          </Text>
          <Text style={[styles.count, { color: row.due > 0 ? colors.accentInk : colors.greenInk }]}>
            {row.due > 0
              ? t('review.dueCount', { count: row.due })
              : t('review.clearedTotal', { count: row.learned })}
          </Text>
          {row.due > 0 && <ChevronRight size={17} strokeWidth={2.2} color={colors.accentInk} />}
        </Tap>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', padding: 14 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    paddingHorizontal: 14,
    borderTopWidth: hairline,
  },
  label: { flex: 1, fontSize: 14.5, lineHeight: 21 },
  count: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
