import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { coloredShadow } from '../styleHelpers';
import { useAppTheme } from '../theme/useAppTheme';
import { AppListMetrics } from './AppListMetrics';

export interface AppSettingGroupProps {
  children?: ReactNode;
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

export function AppSettingGroup({
  children,
  radius = AppListMetrics.cardRadius,
  style,
}: AppSettingGroupProps) {
  const { colors, isDark } = useAppTheme();
  return (
    <View
      style={[
        {
          borderRadius: radius,
          backgroundColor: colors.paper,
          borderWidth: 0.6,
          borderColor: colors.line,
          overflow: 'hidden',
          boxShadow: coloredShadow('#1D1A15', isDark ? 0.18 : 0.05, 4, 20),
        },
        style,
      ]}
    >
      {children}
    </View>
  );
}
