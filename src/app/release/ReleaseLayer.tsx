import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from '../../ui/layers/Layer';
import { Tap } from '../../ui/Tap';
import { DimScrim } from './dialogKit';

interface Props {
  /** What a screen reader calls it. */
  label: string;
  /** From 0, a clear view, to 1. */
  dimming: Animated.Value;
  /** What the card keeps from the window's lower edge, and from its sides. */
  bottom: number;
  side: number;
  onPressBeside: () => void;
  /** Takes the back key from the layer. */
  onBack?: () => void;
  children: ReactNode;
}

/** Dims the screens and puts a card before them, near the bottom. */
export function ReleaseLayer({ label, dimming, bottom, side, onPressBeside, onBack, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <Layer label={label} onBack={onBack}>
      <View style={StyleSheet.absoluteFill}>
        <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity: dimming }]}>
          <Tap role="none" onPress={onPressBeside} style={{ flex: 1 }}>
            <DimScrim />
          </Tap>
        </Animated.View>
        <View style={[styles.place, { top: top + 8, bottom, left: side, right: side }]}>{children}</View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
});
