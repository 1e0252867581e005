import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppTheme } from '../theme/useAppTheme';
import { appSheetListCard } from './appSheetListCard';

export interface AppSheetCardGroupProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** What its radio rows choose. */
  choiceOf?: string;
}

export function AppSheetCardGroup({ children, style, choiceOf }: AppSheetCardGroupProps) {
  const { isDark } = useAppTheme();
  return (
    <View
      {...(choiceOf && { role: 'radiogroup', 'aria-label': choiceOf })}
      style={[appSheetListCard(isDark), { borderRadius: 18, overflow: 'hidden' }, style]}
    >
      {children}
    </View>
  );
}
