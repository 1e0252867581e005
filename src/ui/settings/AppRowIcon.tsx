import { View } from 'react-native';
import type { Icon } from '../icons';
import { tint as withAlpha } from '../styleHelpers';
import { useAppTheme } from '../theme/useAppTheme';
import { AppListMetrics } from './AppListMetrics';

export interface AppRowIconProps {
  icon: Icon;
  /** A colour of six hex digits: the tile's fill adds its own alpha. */
  tint?: string;
  dimmed?: boolean;
}

export function AppRowIcon({ icon: Icon, tint, dimmed = false }: AppRowIconProps) {
  const { colors } = useAppTheme();
  const color = tint ?? colors.accent;
  return (
    <View
      style={{
        width: AppListMetrics.iconSide,
        height: AppListMetrics.iconSide,
        borderRadius: AppListMetrics.iconRadius,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: withAlpha(color, dimmed ? '14' : '1f'),
      }}
    >
      <Icon color={dimmed ? colors.inkFaint : color} size={15} strokeWidth={2.3} />
    </View>
  );
}
