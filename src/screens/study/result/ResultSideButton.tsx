import { StyleSheet } from 'react-native';
import type { Icon } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';

interface Props {
  label: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  tint: string;
  fill: string;
  border: string;
  icon: Icon;
  onPress(): void;
}

/** The smaller button of the wide result. */
export function ResultSideButton(props: Props) {
  const { label, accessibilityLabel = label, disabled = false, tint, fill, border, icon: Sign } = props;
  return (
    <Tap
      label={accessibilityLabel}
      disabled={disabled}
      haptic="light"
      onPress={() => props.onPress()}
      style={[styles.button, { backgroundColor: fill, borderColor: border, opacity: disabled ? 0.5 : 1 }]}
      pressedStyle={{ opacity: 0.85 }}
    >
      <Sign size={15} strokeWidth={2.2} color={tint} />
      <Text numberOfLines={1} style={[styles.label, { color: tint }]}>
        {label}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minWidth: 0,
    height: 42,
    borderRadius: 21,
    borderWidth: 1,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  label: { flexShrink: 1, fontSize: 13, fontWeight: '700' },
});
