import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Pen, trackPen } from './penTracker';

export interface PenAreaProps extends ViewProps {
  pen: Pen;
}

function listen(element: HTMLElement, pen: Pen): () => void {
  const { down, move, up } = trackPen(pen);
  const listening = new AbortController();
  const { signal } = listening;
  let frame = element.getBoundingClientRect();

  // Without this the browser holds back the first 15 pixels of a touch, and a short stroke is lost.
  element.addEventListener('touchstart', (event) => event.preventDefault(), { signal, passive: false });
  element.addEventListener(
    'pointerdown',
    (event) => {
      if (event.button !== 0) return;
      // A drag that starts on the pad is writing, not a gesture of the screen behind it.
      event.stopPropagation();
      frame = element.getBoundingClientRect();
      element.setPointerCapture?.(event.pointerId);
      down(event.pointerId, event.clientX - frame.left, event.clientY - frame.top);
    },
    { signal },
  );
  element.addEventListener(
    'pointermove',
    (event) => {
      // The browser sends one event a frame, which holds all points since the last one.
      const steps = event.getCoalescedEvents?.() ?? [];
      for (const { clientX, clientY } of steps.length > 0 ? steps : [event]) {
        move(event.pointerId, clientX - frame.left, clientY - frame.top);
      }
    },
    { signal },
  );
  for (const end of ['pointerup', 'pointercancel', 'lostpointercapture'] as const) {
    element.addEventListener(end, ({ pointerId }) => up(pointerId), { signal });
  }
  return () => listening.abort();
}

export function PenArea({ pen, style, ...view }: PenAreaProps) {
  const area = useRef<View>(null);
  useEffect(() => listen(area.current as unknown as HTMLElement, pen), [pen]);
  return <View {...view} ref={area} style={[styles.still, style]} />;
}

const styles = StyleSheet.create({
  still: { touchAction: 'none', userSelect: 'none', cursor: 'crosshair' } as object,
});
