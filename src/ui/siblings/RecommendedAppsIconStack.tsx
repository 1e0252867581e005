import { Image, StyleSheet, View } from 'react-native';
import { brandLogoSource } from '../BrandSeal';
import { useAppTheme } from '../theme/useAppTheme';
import { recommendedSiblings, useHasUnseenSibling } from './recommendedApps';

interface Props {
  size?: number;
  ringColor?: string;
  dotSize?: number;
}

const SHOWN = 3;

/** The first of the other editions, with a dot while one of them is new to the learner. */
export function RecommendedAppsIconStack({ size = 20, ringColor, dotSize = 8 }: Props) {
  const { colors } = useAppTheme();
  const hasUnseen = useHasUnseenSibling();
  const shape = {
    width: size,
    height: size,
    borderRadius: size * 0.26,
    borderColor: ringColor ?? colors.paper,
  };
  const dot = { width: dotSize, height: dotSize, borderRadius: dotSize / 2, backgroundColor: colors.red };
  return (
    <View aria-hidden style={styles.row}>
      {recommendedSiblings()
        .slice(0, SHOWN)
        .map(({ variant }, place) => (
          <Image
            key={variant}
            source={brandLogoSource(variant)}
            style={[styles.icon, shape, { zIndex: SHOWN - place, marginLeft: place > 0 ? -size * 0.34 : 0 }]}
          />
        ))}
      {hasUnseen && <View style={[styles.dot, dot]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', pointerEvents: 'none' },
  icon: { borderWidth: 1.4 },
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    zIndex: SHOWN + 1,
    borderWidth: 1.2,
    borderColor: 'rgba(255,255,255,0.92)',
  },
});
