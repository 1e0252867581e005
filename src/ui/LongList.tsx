import { memo, useCallback } from 'react';
import type { FlatList, FlatListProps, ListRenderItem, ListRenderItemInfo } from 'react-native';
import { byHand, ScrollingList } from '../platform/flatList';

/** What a `ref` of the list holds. */
export type ListHandle = FlatList;

export interface LongListProps<Item> extends FlatListProps<Item> {
  ref?: React.Ref<FlatList<Item>>;
  /** Called when the learner scrolls, not when the screen does. */
  onScrollByHand?: () => void;
}

interface RowProps extends ListRenderItemInfo<unknown> {
  draw: ListRenderItem<unknown>;
  /** What the rows show besides their item. A change draws all rows again. */
  extraData: unknown;
}

/** Memoised: the list asks for all its rows whenever one comes or goes. */
const Row = memo(function Row({ draw, extraData, ...info }: RowProps) {
  return draw(info);
});

/** However many rows it has, it builds those in sight and about as many above and below. */
export function LongList<Item>({ onScrollByHand, renderItem, extraData, ...props }: LongListProps<Item>) {
  const renderRow = useCallback(
    (info: ListRenderItemInfo<Item>) => (
      <Row {...info} draw={renderItem as ListRenderItem<unknown>} extraData={extraData} />
    ),
    [renderItem, extraData],
  );
  return (
    <ScrollingList
      initialNumToRender={14}
      windowSize={4}
      // In a low window the page around the list may scroll, too.
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      {...(onScrollByHand && byHand(onScrollByHand))}
      {...props}
      extraData={extraData}
      renderItem={renderRow}
    />
  );
}
