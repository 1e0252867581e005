import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import type { Icon } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export const EXAM_PROMINENT_HEIGHT = 38;

interface Props {
  label: string;
  icon?: Icon;
  enabled: boolean;
  busy?: boolean;
  height?: number;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What leads on, in the accent color once it can. */
export function ExamProminentButton({
  label,
  icon: Mark,
  enabled,
  busy = false,
  height = EXAM_PROMINENT_HEIGHT,
  onPress,
  style,
  children,
}: Props) {
  const { colors } = useAppTheme();
  const ink = enabled ? colors.onAccent : colors.ink2;
  const ground = enabled
    ? { backgroundColor: colors.accent }
    : { backgroundColor: tint(colors.accent, '38'), opacity: 0.74 };
  return (
    <Tap
      label={label}
      disabled={!enabled}
      busy={busy}
      onPress={onPress}
      pressedStyle={{ opacity: 0.86 }}
      style={[styles.button, { height, borderRadius: height / 2 }, ground, style]}
    >
      <AcademyText numberOfLines={1} style={[styles.label, { color: ink }]}>
        {label}
      </AcademyText>
      {Mark && <Mark size={13} strokeWidth={2.5} color={ink} />}
      {children}
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    paddingHorizontal: 18,
  },
  label: { flexShrink: 1, fontSize: 13, fontWeight: '800' },
});
