import { StyleSheet } from 'react-native';
import { AnimatedTap } from './AnimatedTap';
import type { Icon } from './icons';
import { usePressScale } from './motion';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { hairline } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

export interface ButtonProps {
  label: string;
  /** Stands before the label. */
  icon?: Icon;
  /** Read by screen readers instead, when the label alone does not say what a press does. */
  spokenLabel?: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  /** "done" names a state that is reached; a press undoes or repeats it. */
  tone?: 'primary' | 'neutral' | 'ghost' | 'done';
}

/** For errors, empty pages, forms and quizzes. The way on from a page or a card is a `WideButton`. */
export function Button(props: ButtonProps) {
  const { label, icon: Drawing, spokenLabel = label, onPress } = props;
  const { loading = false, disabled = false, tone = 'primary' } = props;
  const { colors } = useAppTheme();
  const { scale, ...pressing } = usePressScale();
  const look = {
    primary: { fill: colors.accent, held: colors.accentInk, ink: colors.onAccent, busy: colors.onAccent },
    neutral: { fill: colors.surfaceSoft, held: colors.line2, ink: colors.ink, busy: colors.ink },
    done: { fill: colors.greenSoft, held: colors.line, ink: colors.greenInk, busy: colors.greenInk },
    ghost: { fill: 'transparent', held: colors.surfaceSoft, ink: colors.ink2, busy: colors.ink },
  }[tone];

  return (
    <AnimatedTap
      {...pressing}
      label={spokenLabel}
      disabled={disabled}
      busy={loading}
      haptic={tone === 'primary' ? 'light' : undefined}
      onPress={onPress}
      style={[
        styles.button,
        { backgroundColor: look.fill, opacity: disabled || loading ? 0.45 : 1, transform: [{ scale }] },
        tone === 'ghost' && { borderWidth: hairline, borderColor: colors.line },
      ]}
      pressedStyle={{ backgroundColor: look.held }}
    >
      {loading ? (
        <Spinner silent size="small" color={look.busy} />
      ) : (
        <>
          {Drawing && <Drawing size={17} color={look.ink} />}
          <Text style={[styles.label, { color: look.ink }]}>{label}</Text>
        </>
      )}
    </AnimatedTap>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 46,
    borderRadius: 14,
    paddingHorizontal: 18,
    flexDirection: 'row',
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Beside an icon a long label would run out of the button.
  label: { flexShrink: 1, fontSize: 15, fontWeight: '700', letterSpacing: 0.2, textAlign: 'center' },
});
