import { useFocusEffect } from '@react-navigation/native';
import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback, useRef } from 'react';

/** Asks again for what went stale while the learner was on another page. */
export function useFreshOnFocus(queryKey: QueryKey): void {
  const client = useQueryClient();
  const prefix = useRef(queryKey);
  useFocusEffect(
    useCallback(() => {
      const stale = { queryKey: prefix.current, type: 'active', stale: true } as const;
      void client.refetchQueries(stale, { cancelRefetch: false });
    }, [client]),
  );
}
