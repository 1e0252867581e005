import { Pressable, StyleSheet } from 'react-native';
import { glassControlStyle } from '../../ui/glassControlStyle';
import type { Icon } from '../../ui/icons';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  icon: Icon;
  label: string;
  size?: number;
  color?: string;
  disabled?: boolean;
  onPress(): void;
}

/** A control in the header of a page. */
export function RoundButton({ icon: Sign, label, size = 34, color, disabled, onPress }: Props) {
  const { colors, isDark } = useAppTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      style={[
        styles.button,
        { width: size, height: size, borderRadius: size / 2 },
        glassControlStyle(isDark),
        disabled && { opacity: 0.5 },
      ]}
    >
      <Sign color={color ?? colors.ink2} size={size * 0.46} strokeWidth={2.2} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
