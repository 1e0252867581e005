import { useLearner } from '../core/learner';
import { chromeT } from '../i18n/uiLocale';
import { appAlert } from '../ui/alerts';

/**
 * Asks whether the words on this device should go to the account, once the sign-in pages have closed. If the dialog is
 * closed without an answer, the question stays open.
 */
export function askToAddWords(userId: string, count: number, answer: (isWanted: boolean) => void): void {
  const show = () =>
    appAlert(chromeT('study.guestWords.add'), chromeT('study.guestWords.addBody', { count }), [
      { text: chromeT('study.guestWords.no'), onPress: () => answer(false) },
      { text: chromeT('study.guestWords.yes'), onPress: () => answer(true) },
    ]);
  let close: (() => void) | undefined;

  function follow({ status, user }: ReturnType<typeof useLearner.getState>): void {
    if (user?.id !== userId) {
      forget();
      close?.();
    } else if (status === 'authenticated') close ??= show();
  }
  const forget = useLearner.subscribe(follow);
  follow(useLearner.getState());
}
