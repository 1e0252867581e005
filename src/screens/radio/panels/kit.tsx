import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Icon } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { CREAM, SAGE, useNightMode, useRadioPalette } from '../device/palette';
import { RadioPressable } from '../device/RadioPressable';

interface ButtonProps {
  label: string;
  onPress(): void;
  disabled?: boolean;
  prominent?: boolean;
  Icon?: Icon;
}

/** A wide button of a panel. */
export function SheetButton({ label, onPress, disabled, prominent, Icon }: ButtonProps) {
  const { accent, soft, ink2 } = useRadioPalette();
  const night = useNightMode();
  const color = prominent ? (night ? '#1D1A15' : CREAM) : ink2;
  return (
    <RadioPressable
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { backgroundColor: prominent ? accent : soft, opacity: disabled ? 0.5 : 1 }]}
    >
      {Icon && <Icon color={color} size={15} strokeWidth={2.3} />}
      <Text style={[styles.label, { color }]}>{label}</Text>
    </RadioPressable>
  );
}

export function PanelCard({ children }: { children: ReactNode }) {
  const { card, cardRing } = useRadioPalette();
  return <View style={[styles.card, { backgroundColor: card, borderColor: cardRing }]}>{children}</View>;
}

/** What a panel says while it has nothing to show. */
export function PanelNote({ text }: { text: string }) {
  const { mute } = useRadioPalette();
  return <Text style={[styles.note, { color: mute }]}>{text}</Text>;
}

/** One bar for each question or card: finished, current or still to come. */
export function ProgressBars({ total, at }: { total: number; at: number }) {
  const { soft } = useRadioPalette();
  return (
    <View aria-hidden style={styles.bars}>
      {Array.from({ length: total }, (_, i) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a bar has no identity beyond its place
          key={i}
          style={[styles.bar, { backgroundColor: i <= at ? SAGE : soft, opacity: i === at ? 0.5 : 1 }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    minHeight: 46,
    borderRadius: 15,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '700', textAlign: 'center' },
  card: { borderRadius: 18, borderWidth: 1, overflow: 'hidden' },
  note: { padding: 28, fontSize: 13.5, lineHeight: 20, textAlign: 'center' },
  bars: { flexDirection: 'row', gap: 5 },
  bar: { flex: 1, height: 4, borderRadius: 2 },
});
