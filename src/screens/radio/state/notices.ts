import { chromeT } from '../../../i18n/uiLocale';
import { announce } from '../../../platform/announce';
import { type RadioScreenState, radio, setRadio } from './radioStore';

const NOTICE = 2200;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Shows a short notice, which replaces the last one. */
export function flash(toastText: string): void {
  clearTimeout(timer);
  setRadio({ toastText });
  announce(toastText);
  timer = setTimeout(() => setRadio({ toastText: '' }), NOTICE);
}

/** What failed, for the learner to read. It replaces an older failure, also that of a download that could be tried again. */
export const failure = (errorText: string): Partial<RadioScreenState> => ({
  errorText,
  ...(!radio().downloading && { downloadStatus: '' }),
});

export const messageOf = (error: unknown, otherwise: string): string =>
  (error instanceof Error && error.message) || otherwise;

let underWay: Promise<void> = Promise.resolve();

/** Runs an action of the learner, one at a time, and shows why it failed. */
export function perform(action: () => Promise<unknown>): Promise<void> {
  if (!radio().busy) underWay = run(action);
  return underWay;
}

/**
 * For an action that runs while a menu closes. It waits for its turn, because the learner cannot see that another one
 * is still running.
 */
export function performInTurn(action: () => Promise<unknown>): Promise<void> {
  underWay = underWay.then(() => run(action));
  return underWay;
}

async function run(action: () => Promise<unknown>): Promise<void> {
  setRadio({ busy: true, errorText: '' });
  try {
    await action();
  } catch (error) {
    setRadio(failure(messageOf(error, chromeT('radio.saveRetry'))));
  } finally {
    setRadio({ busy: false });
  }
}
