import { useRef, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { haptics } from '../../../core/device/haptics';
import { useUiLocale } from '../../../i18n/uiLocale';
import { announce } from '../../../platform/announce';

/** The distance from which letting go opens the search. */
export const SEARCH_PULL_THRESHOLD = 80;
const FARTHEST = 1.4 * SEARCH_PULL_THRESHOLD;

interface Drag {
  translationX: number;
  translationY: number;
}

/** How far a drag pulls the page down; one that goes sideways pulls nothing. */
export const pullDistance = ({ translationX, translationY }: Drag): number =>
  translationY > 1.25 * Math.abs(translationX) ? Math.min(FARTHEST, Math.max(0, translationY)) : 0;

/** A pull on the header that opens the dictionary when it is let go. */
export function usePullSearch(onSearch: (() => void) | undefined) {
  const { t } = useUiLocale();
  const [distance, setDistance] = useState(0);
  const wasArmed = useRef(false);
  const armed = distance >= SEARCH_PULL_THRESHOLD;

  function follow(next: number): void {
    setDistance(next);
    const isArmed = next >= SEARCH_PULL_THRESHOLD;
    if (isArmed === wasArmed.current) return;
    wasArmed.current = isArmed;
    haptics.selection();
    if (isArmed) announce(t('study.pullSearchArmed'));
  }

  const gesture = usePanGesture({
    enabled: onSearch !== undefined,
    activeOffsetY: 12,
    runOnJS: true,
    onUpdate: (drag) => follow(pullDistance(drag)),
    onDeactivate: (drag) => {
      wasArmed.current = false;
      setDistance(0);
      if (!drag.canceled && pullDistance(drag) >= SEARCH_PULL_THRESHOLD) onSearch?.();
    },
  });
  return { distance, armed, gesture };
}
