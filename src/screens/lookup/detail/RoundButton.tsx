import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { SfSpeakerIcon } from '../../../ui/SfSpeakerIcon';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The small round controls at the side of a card. */
export function RoundButton({ label, disabled = false, onPress, children }: Props & { children: ReactNode }) {
  const { colors } = useAppTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: tint(colors.accent, '24') },
        (pressed || disabled) && styles.faint,
      ]}
    >
      {children}
    </Pressable>
  );
}

export function PlayButton(props: Props) {
  const { colors } = useAppTheme();
  return (
    <RoundButton {...props}>
      <SfSpeakerIcon color={colors.accentInk} size={16} />
    </RoundButton>
  );
}

const styles = StyleSheet.create({
  button: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.45 },
});
