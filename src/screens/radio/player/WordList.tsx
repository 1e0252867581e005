import { type Ref, useCallback, useEffect, useImperativeHandle, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ViewToken } from 'react-native';
import type { RadioWord } from '../../../platform/radioMedia';
import { type ListHandle, LongList } from '../../../ui/LongList';
import { loadBookRows } from '../state/bookPages';
import { radio, useRadio } from '../state/radioStore';
import type { ScrubHandle } from './ScrubBar';
import { ROW_HEIGHT, WalkmanRow } from './WalkmanRow';

const FOOT = 6;
/** Milliseconds for which a finger has to rest on the rail before the words under it are loaded. */
const REST = 250;

export interface WordListHandle {
  browseList(place: number, isFinal: boolean): void;
}

interface Props {
  ref?: Ref<WordListHandle>;
  scrubHandle: { current: ScrubHandle | null };
}

const isBook = () => radio().queue[0]?.source === 'all';

/** The words of the tape. It follows what plays until the learner leafs through it. */
export function WordList({ ref, scrubHandle }: Props) {
  const queue = useRadio((state) => state.queue);
  const index = useRadio((state) => state.index);
  const list = useRef<ListHandle>(null);
  const view = useRef({ height: 0, isScrubbing: false, isByHand: false });
  const scrubLoadTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(scrubLoadTimer.current), []);
  useEffect(() => {
    if (view.current.isScrubbing) return;
    view.current.isByHand = false;
    scrubHandle.current?.follow(null);
    if (view.current.height > 0 && index < radio().queue.length) {
      list.current?.scrollToIndex({ index, viewPosition: 0.3, animated: true });
    }
  }, [index, scrubHandle]);

  const range = () => Math.max(0, radio().queue.length * ROW_HEIGHT + FOOT - view.current.height);
  function loadAt(offset: number): void {
    if (isBook())
      loadBookRows(Math.floor(offset / ROW_HEIGHT), Math.floor((offset + view.current.height) / ROW_HEIGHT));
  }
  useImperativeHandle(ref, () => ({
    browseList(place, isFinal) {
      const offset = place * range();
      view.current.isScrubbing = !isFinal;
      view.current.isByHand = true;
      list.current?.scrollToOffset({ offset, animated: false });
      clearTimeout(scrubLoadTimer.current);
      if (isFinal) loadAt(offset);
      else scrubLoadTimer.current = setTimeout(() => loadAt(offset), REST);
    },
  }));

  const loadVisiblePages = useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const rows = viewableItems.flatMap((item) => item.index ?? []);
    if (rows.length > 0 && isBook() && !view.current.isScrubbing) {
      loadBookRows(Math.min(...rows), Math.max(...rows));
    }
  }, []);
  function followWalkmanList({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    if (!view.current.isByHand || view.current.isScrubbing) return;
    const most = range();
    scrubHandle.current?.follow(most > 0 ? Math.min(1, Math.max(0, nativeEvent.contentOffset.y / most)) : 0);
  }

  return (
    <LongList<RadioWord>
      ref={list}
      data={queue}
      keyExtractor={({ id }) => id}
      renderItem={renderRow}
      getItemLayout={(_, at) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * at, index: at })}
      initialNumToRender={12}
      maxToRenderPerBatch={12}
      updateCellsBatchingPeriod={16}
      windowSize={7}
      contentContainerStyle={{ paddingBottom: FOOT }}
      scrollEventThrottle={32}
      onScroll={followWalkmanList}
      onScrollByHand={() => {
        view.current.isByHand = true;
      }}
      onViewableItemsChanged={loadVisiblePages}
      onLayout={({ nativeEvent }) => {
        const isFirst = view.current.height === 0;
        view.current.height = nativeEvent.layout.height;
        if (isFirst && index > 0 && index < queue.length) {
          list.current?.scrollToIndex({ index, viewPosition: 0.3, animated: false });
        }
      }}
      style={{ flex: 1, paddingHorizontal: 6 }}
    />
  );
}

const renderRow = ({ item, index }: { item: RadioWord; index: number }) => (
  <WalkmanRow word={item} index={index} />
);
