import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leavesFocus } from '../platform/keyboardFocus';
import { CircleCheck, CircleX, Info } from './icons';
import { Layer } from './layers/Layer';
import { useEntrance } from './motion';
import { SuccessMark } from './SuccessMark';
import { Tap } from './Tap';
import { Text } from './Text';
import { radius, spacing } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';
import { removeToast, type ToastItem, useToasts } from './toasts';

/**
 * Draws all toasts under the status bar. Touches beside a toast's own message go through. The column is always mounted,
 * because screen readers only announce what is added to a region that they know.
 */
export function ToastHost() {
  const items = useToasts();
  const { top } = useSafeAreaInsets();
  return (
    <Layer kind="toast">
      <View aria-live="polite" style={[styles.column, { paddingTop: top + spacing.sm }]}>
        {items.map((item) => (
          <ToastRow key={item.id} item={item} />
        ))}
      </View>
    </Layer>
  );
}

function ToastRow({ item }: { item: ToastItem }) {
  const { colors } = useAppTheme();
  const entrance = useEntrance({ distance: -12 });
  return (
    <Animated.View style={[styles.row, { backgroundColor: colors.surface }, entrance]}>
      {item.celebrate ? <SuccessMark /> : <KindMark type={item.type} />}
      <Tap
        role="none"
        onPress={() => removeToast(item.id)}
        room={6}
        style={{ flex: 1, minWidth: 0 }}
        {...leavesFocus}
      >
        <Text numberOfLines={3} style={[styles.message, { color: colors.ink }]}>
          {item.message}
        </Text>
      </Tap>
    </Animated.View>
  );
}

function KindMark({ type }: { type: ToastItem['type'] }) {
  const { colors } = useAppTheme();
  const { Icon, color } = {
    success: { Icon: CircleCheck, color: colors.green },
    error: { Icon: CircleX, color: colors.red },
    info: { Icon: Info, color: colors.blue },
  }[type];
  return (
    <View style={[styles.dot, { backgroundColor: color }]}>
      <Icon color={colors.paper} size={14} strokeWidth={2.4} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: spacing.lg, gap: spacing.sm, pointerEvents: 'box-none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: radius.lg,
    paddingVertical: 12,
    paddingHorizontal: 14,
    boxShadow: '0px 8px 40px rgba(33,29,25,0.1)',
    pointerEvents: 'box-none',
  },
  dot: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  message: { fontSize: 13.5, lineHeight: 19, fontWeight: '600' },
});
