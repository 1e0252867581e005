import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import type { ReviewRating } from '../../../lessons/review/useStarterReview';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

const RATINGS = [
  { rating: 0, label: 'review.forgot', family: 'red' },
  { rating: 1, label: 'review.fuzzy', family: 'amber' },
  { rating: 2, label: 'review.remembered', family: 'blue' },
  { rating: 3, label: 'review.easy', family: 'green' },
] as const;

export function RatingRow({ onRate }: { onRate(rating: ReviewRating): void }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={styles.row}>
      {RATINGS.map(({ rating, label, family }) => (
        <Tap
          key={rating}
          haptic="selection"
          room={0}
          onPress={() => onRate(rating)}
          style={[styles.pill, { backgroundColor: colors[`${family}Soft`] }]}
        >
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.text, { color: colors[`${family}Ink`] }]}
          >
            {t(label)}
          </Text>
        </Tap>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 7 },
  pill: {
    flex: 1,
    height: 46,
    borderRadius: 23,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
});
