import { useCallback, useEffect, useRef, useState } from 'react';
import { onAppActiveChange } from '../../platform/appState';

interface Options {
  /** 0 where there is no time limit. */
  durationSec: number;
  /** An attempt that was handed in before. */
  attemptId?: string;
  /** Answers with the id of the attempt; what it rejects with is shown. */
  handIn(timeSpentSec: number): Promise<string>;
}

const secondsSince = (moment: number): number => Math.max(0, Math.round((Date.now() - moment) / 1000));

/** One clock and one way to hand in, for papers and mock exams. */
export function useTimedRun({ durationSec, attemptId: opened, handIn }: Options) {
  const [mode, setMode] = useState<'practice' | 'timed'>('practice');
  const [startedAt, setStartedAt] = useState(Date.now);
  const [elapsed, setElapsed] = useState(0);
  const [attemptId, setAttemptId] = useState(opened ?? null);
  const [isSubmitting, setSubmitting] = useState(false);
  const [error, setError] = useState<string | null>(null);

  // Plain variables: a second tap, and the end of the time, come before the next drawing.
  const isClosed = useRef(opened !== undefined);
  const start = useRef(startedAt);
  const latest = useRef(handIn);
  latest.current = handIn;

  const submit = useCallback(() => {
    if (isClosed.current) return;
    isClosed.current = true;
    setSubmitting(true);
    setError(null);
    latest
      .current(secondsSince(start.current))
      .then(setAttemptId, (reason: unknown) => {
        isClosed.current = false;
        setError(reason instanceof Error ? reason.message : String(reason));
      })
      .finally(() => setSubmitting(false));
  }, []);

  // The timer itself hands in: a page that another one covers is not drawn.
  useEffect(() => {
    if (mode !== 'timed' || attemptId !== null) return;
    let isOver = false;
    function tick(): void {
      const seconds = secondsSince(startedAt);
      setElapsed(seconds);
      if (isOver || seconds < durationSec || isClosed.current) return;
      isOver = true;
      submit();
    }
    const timer = setInterval(tick, 1000);
    const forgetApp = onAppActiveChange((active) => active && tick());
    return () => {
      clearInterval(timer);
      forgetApp();
    };
  }, [mode, attemptId, startedAt, durationSec, submit]);

  return {
    mode,
    startedAt,
    remainingSec: mode === 'timed' ? Math.max(0, durationSec - elapsed) : null,
    startTimed(): void {
      if (mode === 'timed' || durationSec <= 0) return;
      start.current = Date.now();
      setStartedAt(start.current);
      setElapsed(0);
      setMode('timed');
    },
    stopTimed: () => setMode('practice'),
    submit,
    attemptId,
    isSubmitting,
    error,
  };
}
