import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  /** Told to screen readers, where nothing beside it says what is marked. */
  of?: string;
  isDone: boolean;
  onPress(): void;
}

/** `MasterToggle` where there is no room for its words. */
export function MasterCheck({ of, isDone, onPress }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const mark = t(isDone ? 'starter.masteredToggle' : 'starter.markMastered');
  return (
    <Tap
      label={of ? `${of}, ${mark}` : mark}
      on={isDone}
      haptic="selection"
      onPress={onPress}
      style={[
        styles.check,
        isDone
          ? { backgroundColor: colors.green, borderColor: colors.green }
          : { borderColor: colors.inkFaint },
      ]}
    >
      <Check size={14} strokeWidth={3} color={isDone ? colors.onAccent : colors.inkFaint} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  check: {
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 1.4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
