import { useMemo, useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';
import { focusAfterKey } from '../../../platform/keyboardFocus';

const ABOVE = 12;
const NEAR = 48;

/** The places of the cards on a long page. They are measured when needed, because a card grows with its answer. */
export function useQuestionPlaces() {
  const list = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  return useMemo(() => {
    const cards = new Map<string, View>();
    let offset = 0;
    let height = 0;
    const topOf = (id: string) =>
      new Promise<number>((resolve) => {
        const atTop = () => resolve(0);
        const card = cards.get(id);
        if (card && content.current) card.measureLayout(content.current, (_x, top) => resolve(top), atTop);
        else atTop();
      });
    return {
      list,
      content,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height = nativeEvent.layout.height;
      },
      place(id: string, card: View | null): void {
        if (card) cards.set(id, card);
        else cards.delete(id);
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset = nativeEvent.contentOffset.y;
      },
      jumpTo(id: string): void {
        void topOf(id).then((top) => {
          list.current?.scrollTo({ y: Math.max(0, top - ABOVE), animated: true });
          focusAfterKey(cards.get(id) ?? null);
        });
      },
      /** Moves the page so far that the whole part can be seen, if it has to. */
      reveal(part: View): void {
        if (!content.current) return;
        part.measureLayout(content.current, (_x, top, _width, size) => {
          const least = top + size + ABOVE - height;
          if (offset < least) list.current?.scrollTo({ y: Math.min(least, top - ABOVE), animated: true });
        });
      },
      /** The last question whose top has come into view. */
      async current(ids: string[]): Promise<string | undefined> {
        const tops = await Promise.all(ids.map(topOf));
        return ids[tops.findLastIndex((top) => top <= offset + NEAR)] ?? ids[0];
      },
    };
  }, []);
}

export type QuestionPlaces = ReturnType<typeof useQuestionPlaces>;
