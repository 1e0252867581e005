import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** Draws the page anew each time the learner comes to it. */
export function useVisits(): void {
  const [, setVisits] = useState(0);
  useFocusEffect(useCallback(() => setVisits((visits) => visits + 1), []));
}
