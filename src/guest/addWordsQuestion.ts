import { useLearner } from '../core/learner';
import { chromeT } from '../i18n/uiLocale';
import { appAlert } from '../ui/alerts';

/**
 * Asks a learner whether the words of this device are to go to the account, once the pages of the sign-in have gone.
 * Closed in another way, the question stays open.
 */
export function askToAddWords(userId: string, count: number, answer: (isWanted: boolean) => void): void {
  const show = () =>
    appAlert(chromeT('auth.guest.addWords'), chromeT('auth.guest.addWordsBody', { count }), [
      { text: chromeT('auth.guest.addWordsNo'), onPress: () => answer(false) },
      { text: chromeT('auth.guest.addWordsYes'), onPress: () => answer(true) },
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
