import { View } from 'react-native';
import { hairline } from '../theme/scales';
import { useAppTheme } from '../theme/useAppTheme';
import { AppListMetrics } from './AppListMetrics';

export function AppSettingDivider({ inset = true }: { inset?: boolean }) {
  const { colors } = useAppTheme();
  return (
    <View
      style={{
        height: hairline,
        marginLeft: inset ? AppListMetrics.dividerInset : 0,
        backgroundColor: colors.line,
      }}
    />
  );
}
