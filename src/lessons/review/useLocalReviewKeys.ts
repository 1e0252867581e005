import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { collectLocalReviewKeys } from '../../courses/starter/localReviewKeys';

const isSame = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((key, i) => key === other[i]);

/** What is finished on this device, looked up whenever the page comes into sight. */
export function useLocalReviewKeys(language: string): readonly string[] {
  const [keys, setKeys] = useState<readonly string[]>(() => collectLocalReviewKeys(language));
  useFocusEffect(
    useCallback(() => {
      const now = collectLocalReviewKeys(language);
      setKeys((before) => (isSame(before, now) ? before : now));
    }, [language]),
  );
  return keys;
}
