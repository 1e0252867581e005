import { StyleSheet } from 'react-native';
import { ChevronLeft } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props {
  label: string;
  /** Nothing lies before the first step. */
  isFirst?: boolean;
  onPress(): void;
}

export function PreviousStepButton({ label, isFirst, onPress }: Props) {
  const { colors } = useAppTheme();
  return (
    <Tap
      haptic="selection"
      label={label}
      disabled={isFirst}
      onPress={onPress}
      style={[
        styles.button,
        { backgroundColor: colors.surfaceSoft, borderColor: colors.line },
        isFirst && { opacity: 0.4 },
      ]}
    >
      <ChevronLeft size={22} color={colors.ink2} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
