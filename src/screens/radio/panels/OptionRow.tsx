import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/Text';
import { CREAM, useRadioPalette } from '../device/palette';
import { RadioPressable } from '../device/RadioPressable';

const CHOSEN = '#4E655E';

interface OptionProps {
  label: string;
  /** Missing for a plain button. */
  on?: boolean;
  disabled?: boolean;
  onPress(): void;
}

export function OptionButton({ label, on, disabled, onPress }: OptionProps) {
  const { card, cardRing, ink } = useRadioPalette();
  return (
    <RadioPressable
      on={on}
      disabled={disabled}
      onPress={onPress}
      room={0}
      style={[
        styles.option,
        {
          backgroundColor: on ? CHOSEN : card,
          borderColor: on ? CHOSEN : cardRing,
          opacity: disabled ? 0.5 : 1,
        },
      ]}
    >
      <Text style={[styles.label, { color: on ? CREAM : ink }]}>{label}</Text>
    </RadioPressable>
  );
}

interface RowProps<Value> {
  options: readonly (readonly [value: NoInfer<Value>, label: string])[];
  value: Value;
  disabled?: boolean;
  onChange(value: NoInfer<Value>): void;
}

export function OptionRow<Value extends string | number>({
  options,
  value,
  disabled,
  onChange,
}: RowProps<Value>) {
  return (
    <View style={styles.row}>
      {options.map(([option, label]) => (
        <OptionButton
          key={option}
          label={label}
          on={option === value}
          disabled={disabled}
          onPress={() => onChange(option)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: {
    flexGrow: 1,
    minHeight: 44,
    borderRadius: 14,
    borderWidth: 1,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: 13.5, lineHeight: 19, fontWeight: '600', textAlign: 'center' },
});
