import { Tap } from '../Tap';
import { AppSheetSwitch } from './AppSheetSwitch';
import { RowText, rowStyles } from './SheetRow';

export interface AppSheetToggleRowProps {
  title: string;
  subtitle?: string;
  value: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
}

export function AppSheetToggleRow({ title, subtitle, value, disabled, onChange }: AppSheetToggleRowProps) {
  return (
    <Tap
      role="switch"
      label={title}
      on={value}
      disabled={disabled}
      onPress={() => onChange(!value)}
      style={[rowStyles.row, disabled && rowStyles.dimmed]}
    >
      <RowText title={title} subtitle={subtitle} />
      <AppSheetSwitch on={value} />
    </Tap>
  );
}
