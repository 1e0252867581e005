import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SfSpeakerIcon } from '../../ui/SfSpeakerIcon';
import { tint } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

interface RoundProps extends Props {
  size?: number;
  /** The accent's tint, when left out. */
  fill?: string;
  children: ReactNode;
}

/** The small round controls at the side of a card and in the header of a word. */
export function WordRoundButton({ label, disabled = false, onPress, size = 32, fill, children }: RoundProps) {
  const { colors } = useAppTheme();
  return (
    <Tap
      label={label}
      disabled={disabled}
      room={6}
      onPress={onPress}
      style={[
        styles.button,
        { width: size, height: size, borderRadius: size / 2 },
        { backgroundColor: fill ?? tint(colors.accent, '24') },
        disabled && styles.faint,
      ]}
      pressedStyle={styles.faint}
    >
      {children}
    </Tap>
  );
}

export function PlayButton(props: Props) {
  const { colors } = useAppTheme();
  return (
    <WordRoundButton {...props}>
      <SfSpeakerIcon color={colors.accentInk} size={16} />
    </WordRoundButton>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.45 },
});
