import { type DimensionValue, View } from 'react-native';
import { tint } from './styleHelpers';
import { useAppTheme } from './theme/useAppTheme';

interface Props {
  width?: DimensionValue;
  height?: number;
  radius?: number;
}

/** Stands for a line of text that is still loading. */
export function SkeletonBar({ width = '100%', height = 12, radius = Math.min(8, height / 2) }: Props) {
  const { colors } = useAppTheme();
  return <View style={{ width, height, borderRadius: radius, backgroundColor: tint(colors.ink, '14') }} />;
}
