import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../../ui/theme/useStudyDesign';

interface Props {
  label: string;
  accessibilityLabel?: string;
  primary?: boolean;
  disabled?: boolean;
  icon(color: string): ReactNode;
  onPress(): void;
}

/** Three such buttons have a row of the narrowest phone to share. */
const EDGE = 6;
const SIGN = 16;
const GAP = 5;
const LETTER = 14;
const SIGN_AND_EDGES = (SIGN + GAP + 2 * EDGE) / LETTER;

/** In Chinese characters; other letters are a little more than half as wide. */
const widthOf = (label: string) =>
  [...label].reduce((width, letter) => width + (letter > '\u2e80' ? 1 : 0.6), 0);

/** A button at the foot of the result page. */
export function KrDockButton({
  label,
  accessibilityLabel = label,
  primary = false,
  disabled = false,
  icon,
  onPress,
}: Props) {
  const { colors } = useAppTheme();
  const ink = primary ? colors.onAccent : colors.ink;
  const design = useStudyDesign();
  return (
    <Tap
      label={accessibilityLabel}
      disabled={disabled}
      haptic={primary ? 'medium' : 'light'}
      onPress={onPress}
      style={[
        styles.button,
        // Three buttons fill the row, so each gets the width that its label needs.
        { flex: SIGN_AND_EDGES + widthOf(label) },
        { backgroundColor: primary ? colors.accentInk : design.elevated, opacity: disabled ? 0.6 : 1 },
      ]}
      pressedStyle={{ opacity: 0.85, transform: [{ scale: 0.98 }] }}
    >
      {icon(ink)}
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        style={[styles.label, { color: ink }]}
      >
        {label}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 0,
    height: 50,
    borderRadius: radius.pill,
    paddingHorizontal: EDGE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: GAP,
  },
  label: { flexShrink: 1, fontSize: LETTER, lineHeight: 20, fontWeight: '700' },
});
