import { useMemo, useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';

const ABOVE = 12;
const NEAR = 48;

/** Where the cards of a long page lie. Nothing is drawn anew for it. */
export function useQuestionPlaces() {
  const list = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  return useMemo(() => {
    const places = new Map<string, number>();
    let offset = 0;
    let height = 0;
    return {
      list,
      content,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height = nativeEvent.layout.height;
      },
      place: (id: string, y: number) => void places.set(id, y),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset = nativeEvent.contentOffset.y;
      },
      jumpTo: (id: string) =>
        list.current?.scrollTo({ y: Math.max(0, (places.get(id) ?? 0) - ABOVE), animated: true }),
      /** Moves the page so far that the whole part can be seen, if it has to. */
      reveal(part: View): void {
        if (!content.current) return;
        part.measureLayout(content.current, (_x, top, _width, size) => {
          const least = top + size + ABOVE - height;
          if (offset < least) list.current?.scrollTo({ y: Math.min(least, top - ABOVE), animated: true });
        });
      },
      /** The last question whose top has come into view. */
      current: (ids: string[]): string | undefined =>
        ids.filter((id) => (places.get(id) ?? Number.POSITIVE_INFINITY) <= offset + NEAR).at(-1) ?? ids[0],
    };
  }, []);
}

export type QuestionPlaces = ReturnType<typeof useQuestionPlaces>;
