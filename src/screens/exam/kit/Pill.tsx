import { StyleSheet } from 'react-native';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export type PillTone = 'neutral' | 'red' | 'green' | 'accent';

interface Props {
  label: string;
  tone?: PillTone;
  onPress?: () => void;
  disabled?: boolean;
}

/** A small label, which can be tapped where it leads somewhere. */
export function Pill({ label, tone = 'neutral', onPress, disabled = false }: Props) {
  const { colors } = useAppTheme();
  const say = useAcademyContent();
  const [ink, ground] = {
    neutral: [colors.ink2, colors.glassSoft],
    red: [colors.redInk, colors.redSoft],
    green: [colors.oliveInk, colors.oliveSoft],
    accent: [colors.accentInk, colors.accentSoft],
  }[tone];
  const text = <AcademyText style={[styles.text, { color: ink }]}>{label}</AcademyText>;
  return (
    <Tap
      role={onPress ? 'button' : 'none'}
      label={onPress && say(label)}
      disabled={disabled || !onPress}
      onPress={onPress}
      room={4}
      style={[styles.pill, { backgroundColor: ground }, disabled && { opacity: 0.55 }]}
    >
      {text}
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: { maxWidth: '100%', borderRadius: 13, paddingHorizontal: 10, paddingVertical: 5 },
  text: { fontSize: 11.5, lineHeight: 16, fontWeight: '600' },
});
