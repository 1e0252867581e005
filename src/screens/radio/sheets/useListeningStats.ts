import { useMemo } from 'react';
import { useLocalDay } from '../../../core/time/useLocalDay';
import { listeningStats, type RadioListeningStats } from '../rules/listeningStats';
import { useRadio } from '../state/radioStore';

export function useListeningStats(): RadioListeningStats {
  const seconds = useRadio((state) => state.seconds);
  const today = useLocalDay();
  return useMemo(() => listeningStats(seconds, new Date(`${today}T12:00:00`)), [seconds, today]);
}
