import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppTheme } from '../theme/useAppTheme';
import { appSheetListCard } from './appSheetListCard';

export interface AppSheetCardGroupProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function AppSheetCardGroup({ children, style }: AppSheetCardGroupProps) {
  const { isDark } = useAppTheme();
  return (
    <View style={[appSheetListCard(isDark), { borderRadius: 18, overflow: 'hidden' }, style]}>
      {children}
    </View>
  );
}
