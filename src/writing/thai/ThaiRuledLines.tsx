import { Line } from 'react-native-svg';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** The line on which the letters of a word stand. */
export function ThaiRuledLines({ baseLine }: { baseLine: number }) {
  const { colors } = useAppTheme();
  return (
    <Line
      x1="0"
      x2="100%"
      y1={baseLine}
      y2={baseLine}
      stroke={colors.inkFaint}
      strokeOpacity={0.55}
      strokeWidth={1.5}
    />
  );
}
