import { FlatList, type FlatListProps } from 'react-native';

/** What a `ref` of the list holds. */
export type ListHandle = FlatList;

export interface LongListProps<Item> extends FlatListProps<Item> {
  ref?: React.Ref<FlatList<Item>>;
}

/** However many rows it has, it builds those in sight and about as many above and below. */
export const LongList = <Item,>(props: LongListProps<Item>) => (
  <FlatList initialNumToRender={14} windowSize={4} showsVerticalScrollIndicator={false} {...props} />
);
