import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AcademyText } from '../../../ui/AcademyText';
import type { Icon } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { EXAM_PROMINENT_HEIGHT } from './ExamProminentButton';

interface Props {
  label: string;
  icon?: Icon;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

/** The quiet one beside the main button. */
export function ExamCapsuleButton({ label, icon: Mark, onPress, style }: Props) {
  const { colors } = useAppTheme();
  return (
    <Tap
      label={label}
      onPress={onPress}
      pressedStyle={{ opacity: 0.86 }}
      style={[styles.button, { backgroundColor: colors.surface, borderColor: colors.line }, style]}
    >
      {Mark && <Mark size={13} strokeWidth={2.4} color={colors.ink2} />}
      <AcademyText style={[styles.label, { color: colors.ink2 }]}>{label}</AcademyText>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    height: EXAM_PROMINENT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: EXAM_PROMINENT_HEIGHT / 2,
    borderWidth: hairline,
  },
  label: { fontSize: 12.5, fontWeight: '700' },
});
