import { Children, type ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  children?: ReactNode;
  columns: number;
  gap?: number;
}

/** Deals its children into columns, one after the other. */
export function MasonryColumns({ children, columns, gap = 9 }: Props) {
  const items = Children.toArray(children);
  if (columns <= 1) return <View style={{ gap }}>{items}</View>;
  return (
    <View style={{ flexDirection: 'row', gap }}>
      {Array.from({ length: columns }, (_, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a column is a place
        <View key={column} style={{ flex: 1, minWidth: 0, gap }}>
          {items.filter((_item, at) => at % columns === column)}
        </View>
      ))}
    </View>
  );
}
