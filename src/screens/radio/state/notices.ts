import { chromeT } from '../../../i18n/uiLocale';
import { announce } from '../../../platform/announce';
import { radio, setRadio } from './radioStore';

const NOTICE = 2200;
let timer: ReturnType<typeof setTimeout> | undefined;

/** A short notice; a new one takes the place of the old one. */
export function flash(toastText: string): void {
  clearTimeout(timer);
  setRadio({ toastText });
  announce(toastText);
  timer = setTimeout(() => setRadio({ toastText: '' }), NOTICE);
}

export const messageOf = (error: unknown, otherwise: string): string =>
  (error instanceof Error && error.message) || otherwise;

let underWay: Promise<void> = Promise.resolve();

/** Runs what the learner has asked for, one thing at a time. What fails says why. */
export function perform(action: () => Promise<unknown>): Promise<void> {
  if (!radio().busy) underWay = run(action);
  return underWay;
}

/** For what a menu leaves to do as it closes: nobody sees there that something else is still under way. */
export function performInTurn(action: () => Promise<unknown>): Promise<void> {
  underWay = underWay.then(() => run(action));
  return underWay;
}

async function run(action: () => Promise<unknown>): Promise<void> {
  setRadio({ busy: true, errorText: '' });
  try {
    await action();
  } catch (error) {
    setRadio({ errorText: messageOf(error, chromeT('radio.saveRetry')) });
  } finally {
    setRadio({ busy: false });
  }
}
