import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** Scrolls new search results to their top. */
export function useFromTop(searched: string, scope: string): RefObject<ScrollView | null> {
  const results = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: they say that the results are others
  useLayoutEffect(() => results.current?.scrollTo({ y: 0, animated: false }), [searched, scope]);
  return results;
}
