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
        primary && styles.primary,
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
    flex: 1,
    minWidth: 0,
    height: 50,
    borderRadius: radius.pill,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  primary: { flex: 1.25 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '700' },
});
