import { View } from 'react-native';
import type { Icon } from '../icons';
import { AppSheetSwitch } from '../sheet/AppSheetSwitch';
import { Tap } from '../Tap';
import { useAppTheme } from '../theme/useAppTheme';
import { AppRowIcon } from './AppRowIcon';
import { RowCopy, rowStyles } from './rowParts';

export interface AppToggleRowProps {
  icon: Icon;
  title: string;
  detail?: string;
  value: boolean;
  onChange: (next: boolean) => void;
  disabled?: boolean;
  tint?: string;
}

export function AppToggleRow(props: AppToggleRowProps) {
  const { icon, title, detail, value, onChange, disabled = false, tint } = props;
  const { colors } = useAppTheme();
  return (
    <Tap
      role="switch"
      label={title}
      on={value}
      disabled={disabled}
      onPress={() => onChange(!value)}
      style={rowStyles.row}
    >
      <AppRowIcon icon={icon} tint={tint} dimmed={disabled} />
      <RowCopy title={title} detail={detail} color={disabled ? colors.ink3 : colors.ink} />
      <View style={disabled && rowStyles.dimmed}>
        <AppSheetSwitch on={value} />
      </View>
    </Tap>
  );
}
