import { View } from 'react-native';
import type { Icon } from '../icons';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';
import { AppRowIcon } from './AppRowIcon';
import { RowValue, rowStyles } from './rowParts';

export interface AppInfoRowProps {
  icon: Icon;
  title: string;
  value: string;
  valueColor?: string;
  tint?: string;
}

export function AppInfoRow({ icon, title, value, valueColor, tint }: AppInfoRowProps) {
  const { colors } = useAppTheme();
  return (
    <View accessible role="group" aria-label={`${title} ${value}`} style={rowStyles.row}>
      <AppRowIcon icon={icon} tint={tint} />
      <Text style={[rowStyles.title, { color: colors.ink }]}>{title}</Text>
      <View style={{ flexGrow: 1, minWidth: 8 }} />
      <RowValue value={value} color={valueColor ?? colors.ink3} />
    </View>
  );
}
