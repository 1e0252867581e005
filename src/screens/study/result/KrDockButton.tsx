import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { radius } from '../../../ui/theme/scales';
import { getStudyDesign } from '../../../ui/theme/studyDesign';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  label: string;
  accessibilityLabel?: string;
  primary?: boolean;
  disabled?: boolean;
  icon(color: string): ReactNode;
  onPress(): void;
}

const SIGN_AND_EDGES = 3.2;

/** In Chinese characters; other letters are about half as wide. */
const widthOf = (label: string) =>
  [...label].reduce((width, letter) => width + (letter > '\u2e80' ? 1 : 0.55), 0);

/** A button at the foot of the result page. */
export function KrDockButton({
  label,
  accessibilityLabel = label,
  primary = false,
  disabled = false,
  icon,
  onPress,
}: Props) {
  const { colors, isDark } = useAppTheme();
  const ink = primary ? colors.onAccent : colors.ink;
  const design = getStudyDesign(isDark, colors.accentSoft);
  return (
    <Tap
      label={accessibilityLabel}
      disabled={disabled}
      haptic={primary ? 'medium' : 'light'}
      onPress={onPress}
      style={[
        styles.button,
        // Three in a row have no room to give away: each gets what its label needs.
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
    paddingHorizontal: 11,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '700' },
});
