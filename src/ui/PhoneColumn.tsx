import { type ComponentType, type ReactNode, useMemo, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useFoldableWindow } from '../core/device/foldable';
import {
  FOLDABLE_MIN_SHORT_SIDE,
  PHONE_COLUMN_WIDTH,
  PhoneColumnContext,
  TABLET_MIN_WIDTH,
} from './responsive';

/** Whether a screen of this window would be too wide for a layout made for phones. */
export function needsPhoneColumn(width: number, height: number, foldable: boolean): boolean {
  const isUnfolded = foldable && Math.min(width, height) >= FOLDABLE_MIN_SHORT_SIDE;
  return width >= TABLET_MIN_WIDTH && !isUnfolded;
}

/** Keeps a screen as wide as a phone in the middle of a tablet, and tells it so. */
export function PhoneColumn({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const [measured, setMeasured] = useState(width);
  const isConstrained = needsPhoneColumn(width, height, useFoldableWindow());
  const column = useMemo(
    () => (isConstrained ? { width: Math.min(measured, PHONE_COLUMN_WIDTH), windowWidth: measured } : null),
    [isConstrained, measured],
  );
  return (
    <PhoneColumnContext value={column}>
      <View
        style={{ flex: 1, alignItems: 'center' }}
        onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && setMeasured(nativeEvent.layout.width)}
      >
        <View style={{ flex: 1, width: '100%', maxWidth: isConstrained ? PHONE_COLUMN_WIDTH : undefined }}>
          {children}
        </View>
      </View>
    </PhoneColumnContext>
  );
}

const wrapped = new WeakMap<object, ComponentType<never>>();

/** The component in a phone column. The same component always returns the same wrapper. */
export function withPhoneColumn<Props extends object>(Component: ComponentType<Props>): ComponentType<Props> {
  const held = wrapped.get(Component) as ComponentType<Props> | undefined;
  if (held) return held;
  const Column = (props: Props) => (
    <PhoneColumn>
      <Component {...props} />
    </PhoneColumn>
  );
  Column.displayName = `PhoneColumn(${Component.displayName || Component.name || 'Screen'})`;
  wrapped.set(Component, Column);
  return Column;
}
