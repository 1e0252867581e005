import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useStore } from 'zustand';
import type { InkPad } from './inkPad';

interface LayerProps {
  drawn: InkPad['drawn'];
  color: string;
}

const InkLine = memo(function InkLine({ path, color }: { path: string; color: string }) {
  return (
    <Path d={path} stroke={color} strokeWidth={6} strokeLinecap="round" strokeLinejoin="round" fill="none" />
  );
});

const Layer = ({ children }: { children: ReactNode }) => (
  <View style={[StyleSheet.absoluteFill, styles.untouched]}>
    <Svg width="100%" height="100%">
      {children}
    </Svg>
  </View>
);

export function FinishedInk({ drawn, color }: LayerProps) {
  const finished = useStore(drawn, (state) => state.finished);
  return (
    <Layer>
      {finished.map(({ path }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a line holds nothing but its path.
        <InkLine key={i} path={path} color={color} />
      ))}
    </Layer>
  );
}

/** The one stroke that changes while the finger moves. */
export function LiveInk({ drawn, color }: LayerProps) {
  const live = useStore(drawn, (state) => state.live);
  return <Layer>{live ? <InkLine path={live} color={color} /> : null}</Layer>;
}

const styles = StyleSheet.create({ untouched: { pointerEvents: 'none' } });
