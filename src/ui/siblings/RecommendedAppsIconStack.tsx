/*
 * Draws a short overlapping row of app logos with an optional dot on its corner. The logos come
 * from the list of sibling editions, cut to the limit, and the dot follows the shared seen state,
 * so it goes when the sheet marks them seen. The row is hidden from screen readers and takes no
 * touches, so whatever holds it must supply both.
 */
import { Image, StyleSheet, View } from 'react-native';
import { brandLogoSource } from '../BrandSeal';
import { useAppTheme } from '../theme/useAppTheme';
import { RecommendedAppsUnseenDot } from './RecommendedAppsUnseenDot';
import { recommendedSiblings, useRecommendedAppsSeen } from './recommendedApps';

interface Props {
  size?: number;
  /** How many logos are shown. */
  limit?: number;
  ringColor?: string;
  dotSize?: number;
}

/** The first of the other editions, with a dot while one of them is new to the learner. */
export function RecommendedAppsIconStack({ size = 20, limit = 3, ringColor, dotSize }: Props) {
  const { colors } = useAppTheme();
  const { hasUnseen } = useRecommendedAppsSeen();
  const shape = {
    width: size,
    height: size,
    borderRadius: size * 0.26,
    borderColor: ringColor ?? colors.paper,
  };
  // Earlier logos lie on top: with a limit of 3 they stack at 3, 2 and 1, and the dot at 4. At
  // size 20 each later logo slides 6.8 under the one before.
  return (
    <View aria-hidden style={styles.row}>
      {recommendedSiblings()
        .slice(0, limit)
        .map(({ variant }, place) => (
          <Image
            key={variant}
            source={brandLogoSource(variant)}
            style={[styles.icon, shape, { zIndex: limit - place, marginLeft: place > 0 ? -size * 0.34 : 0 }]}
          />
        ))}
      {hasUnseen && (
        <View style={[styles.corner, { zIndex: limit + 1 }]}>
          <RecommendedAppsUnseenDot size={dotSize} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', pointerEvents: 'none' },
  icon: { borderWidth: 1.4 },
  corner: { position: 'absolute', top: -3, right: -3 },
});
