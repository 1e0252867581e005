import { ChevronRight, type Icon } from '../icons';
import { rowPressedFill } from '../styleHelpers';
import { Tap } from '../Tap';
import { useAppTheme } from '../theme/useAppTheme';
import { AppListMetrics } from './AppListMetrics';
import { AppRowIcon } from './AppRowIcon';
import { RowCopy, RowValue, rowStyles } from './rowParts';

export interface AppNavigationRowProps {
  icon: Icon;
  title: string;
  detail?: string;
  value?: string;
  tint?: string;
  destructive?: boolean;
  showsChevron?: boolean;
  disabled?: boolean;
  /** Changes the look only. */
  dimmed?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
}

export function AppNavigationRow(props: AppNavigationRowProps) {
  const { icon, title, detail, value, tint, destructive = false, showsChevron = true, onPress } = props;
  const { colors, isDark } = useAppTheme();
  return (
    <Tap
      label={props.accessibilityLabel ?? [title, value].filter(Boolean).join(' ')}
      disabled={props.disabled || !onPress}
      onPress={onPress}
      style={[rowStyles.row, props.dimmed && rowStyles.dimmed]}
      pressedStyle={rowPressedFill(isDark)}
    >
      <AppRowIcon icon={icon} tint={destructive ? AppListMetrics.danger : tint} />
      <RowCopy title={title} detail={detail} color={destructive ? AppListMetrics.danger : colors.ink} />
      {value ? <RowValue value={value} color={colors.ink3} /> : null}
      {showsChevron && <ChevronRight color={colors.inkFaint} size={13} strokeWidth={2.8} />}
    </Tap>
  );
}
