import { View } from 'react-native';
import { useAppTheme } from '../theme/useAppTheme';

/** Marks a place that leads to something the learner has not seen. */
export function RecommendedAppsUnseenDot({ size = 8 }: { size?: number }) {
  const { colors } = useAppTheme();
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: 1.2,
        borderColor: 'rgba(255,255,255,0.92)',
        backgroundColor: colors.red,
        pointerEvents: 'none',
      }}
    />
  );
}
