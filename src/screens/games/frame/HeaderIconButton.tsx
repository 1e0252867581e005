import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { glassControlStyle } from '../../../ui/glassControlStyle';
import type { Icon } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  ref?: Ref<View>;
  icon: Icon;
  label: string;
  expanded?: boolean;
  disabled?: boolean;
  onPress(): void;
}

export function HeaderIconButton({ icon: Sign, disabled = false, ...tap }: Props) {
  const { colors, isDark } = useAppTheme();
  return (
    <Tap
      {...tap}
      disabled={disabled}
      haptic="selection"
      room={8}
      style={[styles.circle, glassControlStyle(isDark), disabled && { opacity: 0.52 }]}
      pressedStyle={{ opacity: 0.72 }}
    >
      <Sign size={17} strokeWidth={2.2} color={colors.ink2} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  circle: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
});
