import { View } from 'react-native';
import { useAppTheme } from './theme/useAppTheme';

/** The small upright stroke before a heading. */
export function AccentTick() {
  const { colors } = useAppTheme();
  return <View style={{ width: 3, height: 13, borderRadius: 2, backgroundColor: colors.accent }} />;
}
