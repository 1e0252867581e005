import { StyleSheet, View } from 'react-native';
import { Tap } from '../Tap';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';
import { RowText, rowStyles } from './SheetRow';
import { useSheetColors } from './sheetPalette';

export interface SheetSegmentOption<Value extends string | number = string | number> {
  value: Value;
  label: string;
}

export interface AppSheetSegmentProps<Value extends string | number> {
  title?: string;
  subtitle?: string;
  options: readonly SheetSegmentOption<Value>[];
  value: Value | null | undefined;
  onChange: (value: Value) => void;
  /** With the side space of a row, for use in a card group. */
  embedded?: boolean;
  disabled?: boolean;
}

export function AppSheetSegment<Value extends string | number>({
  title,
  subtitle,
  options,
  value,
  onChange,
  embedded = true,
  disabled = false,
}: AppSheetSegmentProps<Value>) {
  const { colors } = useAppTheme();
  const { nested, card } = useSheetColors();
  return (
    <View style={[styles.block, embedded && styles.embedded, disabled && rowStyles.dimmed]}>
      {(title || subtitle) && <RowText title={title} subtitle={subtitle} />}
      <View style={[styles.track, { backgroundColor: nested }]}>
        {options.map((option) => {
          const selected = option.value === value;
          return (
            <Tap
              key={option.value}
              label={option.label}
              on={selected}
              disabled={disabled}
              onPress={() => onChange(option.value)}
              room={{ top: 8, bottom: 8 }}
              style={[styles.option, selected && [styles.raised, { backgroundColor: card }]]}
            >
              <Text
                numberOfLines={1}
                adjustsFontSizeToFit
                minimumFontScale={0.75}
                style={[styles.label, { color: selected ? colors.ink : colors.ink3 }]}
              >
                {option.label}
              </Text>
            </Tap>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  embedded: { paddingHorizontal: 14, paddingVertical: 12 },
  track: { flexDirection: 'row', minHeight: 36, padding: 2, borderRadius: 11 },
  option: {
    flex: 1,
    minWidth: 0,
    height: 32,
    borderRadius: 9,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  raised: { boxShadow: '0px 1px 2px rgba(0,0,0,0.08)' },
  label: { fontSize: 12, fontWeight: '700' },
});
