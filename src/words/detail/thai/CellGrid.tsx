import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const GAP = 8;

/** Cells of equal width, so many to a row. */
export function CellGrid({ columns, children }: { columns: number; children: ReactNode }) {
  return (
    <View style={styles.grid}>
      {Children.map(children, (cell) => (
        <View style={[styles.cell, { width: `${100 / columns}%` }]}>{cell}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  cell: { padding: GAP / 2 },
});
