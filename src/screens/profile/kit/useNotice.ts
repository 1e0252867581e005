import { useCallback, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

/**
 * The message about the last step. It stands at the top of the page, so the page scrolls there: on a small phone the
 * pressed button is further down.
 */
export function useNotice<Notice>() {
  const scrollRef = useRef<ScrollView>(null);
  const [notice, setNotice] = useState<Notice | null>(null);
  const tell = useCallback((next: Notice | null) => {
    setNotice(next);
    if (next) scrollRef.current?.scrollTo({ y: 0 });
  }, []);
  return { notice, tell, scrollRef };
}
