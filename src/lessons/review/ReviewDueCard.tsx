import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { ChevronRight } from '../../ui/icons';
import { academyCard } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { ReviewHead } from './ReviewHead';

interface Props {
  /** False for guests, who have no schedule. */
  enabled: boolean;
  dueCount: number;
  /** All that comes back one day. */
  learnedCount: number;
  onStart(): void;
}

/**
 * Leads into the review while something is due, and else says that nothing is.
 * @public So far, what is due stands at the tools of a course, `screens/starter/pane/StarterTools.tsx`.
 */
export function ReviewDueCard({ enabled, dueCount, learnedCount, onStart }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  if (!enabled || learnedCount === 0) return null;
  const eyebrow = t('review.spaced');
  const card = [academyCard(colors), styles.card];
  if (dueCount === 0) {
    return (
      <View style={card}>
        <ReviewHead
          isDue={false}
          eyebrow={eyebrow}
          title={t('review.cleared')}
          hint={t('review.clearedHint', { count: learnedCount })}
        />
      </View>
    );
  }
  return (
    <Tap
      onPress={onStart}
      pressedStyle={{ opacity: 0.92 }}
      style={[card, { backgroundColor: colors.accentSoft }]}
    >
      <ReviewHead
        isDue
        eyebrow={eyebrow}
        title={t('review.dueN', { count: dueCount })}
        hint={t('review.dueHint')}
      />
      <ChevronRight size={18} strokeWidth={2.2} color={colors.accentInk} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14 },
});
