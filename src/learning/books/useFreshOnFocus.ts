import { useFocusEffect } from '@react-navigation/native';
import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback, useRef } from 'react';
import { onAppActiveChange } from '../../platform/appState';

/** Asks again for what went stale while the learner was on another page, or away for the night. */
export function useFreshOnFocus(queryKey: QueryKey): void {
  const client = useQueryClient();
  const prefix = useRef(queryKey);
  useFocusEffect(
    useCallback(() => {
      const stale = { queryKey: prefix.current, type: 'active', stale: true } as const;
      const readAgain = () => void client.refetchQueries(stale, { cancelRefetch: false });
      readAgain();
      return onAppActiveChange((isActive) => isActive && readAgain());
    }, [client]),
  );
}
