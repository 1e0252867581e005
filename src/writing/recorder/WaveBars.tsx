import { StyleSheet, View } from 'react-native';

interface Props {
  /** From 0 to 1, one a bar. */
  values: number[];
  height: number;
  color: string;
  /** Of the bars that are still to be heard. */
  dim: string;
  /** From 0 to 1; null draws all bars alike. */
  progress?: number | null;
  /** Takes the width beside its neighbours; otherwise it keeps that of what holds it. */
  flex?: boolean;
}

/** A sound as it looks. A screen reader passes it by. */
export function WaveBars({ values, height, color, dim, progress = null, flex = true }: Props) {
  const heard = progress === null ? values.length : progress * values.length;
  return (
    <View aria-hidden style={[styles.row, flex && styles.flex, { height }]}>
      {values.map((value, i) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
          key={i}
          style={[
            styles.bar,
            {
              height: Math.max(2, Math.round(value * (height - 2))),
              backgroundColor: i < heard ? color : dim,
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  flex: { flex: 1, minWidth: 0 },
  bar: { flex: 1, borderRadius: 2 },
});
