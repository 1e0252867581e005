import type { FlatList, FlatListProps } from 'react-native';
import { byHand, ScrollingList } from '../platform/flatList';

/** What a `ref` of the list holds. */
export type ListHandle = FlatList;

export interface LongListProps<Item> extends FlatListProps<Item> {
  ref?: React.Ref<FlatList<Item>>;
  /** The learner scrolls it, not the screen. */
  onScrollByHand?: () => void;
}

/** However many rows it has, it builds those in sight and about as many above and below. */
export const LongList = <Item,>({ onScrollByHand, ...props }: LongListProps<Item>) => (
  <ScrollingList
    initialNumToRender={14}
    windowSize={4}
    showsVerticalScrollIndicator={false}
    {...(onScrollByHand && byHand(onScrollByHand))}
    {...props}
  />
);
