import { useRef, useState } from 'react';
import type { MessageKey } from '../i18n/messages';
import { useUiLocale } from '../i18n/uiLocale';

interface Attempt {
  /** Shown when the failure brings no text of its own. */
  failure: MessageKey;
  /** A cancellation by the learner is not reported as a failure. */
  isCancellation?: (error: unknown) => boolean;
  onFailure?: () => void;
}

const textOf = (error: unknown): string => (error instanceof Error ? error.message : '');

/** The one thing that a sign-in screen does at a time, and the line that tells why it failed. */
export function useOperation(initialMessage: string | null = null) {
  const { t } = useUiLocale();
  const [isBusy, setBusy] = useState(false);
  const [message, setMessage] = useState(initialMessage);
  // Two presses in the same instant both still see the screen as idle.
  const running = useRef(false);

  /** Answers whether the work was done; while other work is under way nothing happens. */
  async function run(work: () => Promise<unknown>, attempt: Attempt): Promise<boolean> {
    if (running.current) return false;
    running.current = true;
    setBusy(true);
    setMessage(null);
    try {
      await work();
      return true;
    } catch (error) {
      if (!attempt.isCancellation?.(error)) setMessage(textOf(error) || t(attempt.failure));
      attempt.onFailure?.();
      return false;
    } finally {
      running.current = false;
      setBusy(false);
    }
  }
  return { isBusy, message, run, clearMessage: () => setMessage(null) };
}

export type Operation = ReturnType<typeof useOperation>;
