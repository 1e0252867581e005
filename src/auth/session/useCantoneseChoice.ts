import {
  type CantoneseContentPreference,
  setCantoneseContentPreference,
  useCantoneseContentPreference,
} from '../../core/cantonesePreference';
import { useLearner } from '../../core/learner';
import { useUiLocale } from '../../i18n/uiLocale';
import { toast } from '../../ui/toasts';
import { chooseCantoneseContent } from './cantoneseSync';

/** How a learner of Cantonese sees the content. What a signed-in learner chooses, the account learns too. */
export function useCantoneseChoice() {
  const { t } = useUiLocale();
  const preference = useCantoneseContentPreference();
  const isSignedIn = useLearner(({ status }) => status === 'authenticated');

  async function tellAccount(next: CantoneseContentPreference): Promise<void> {
    const isKnown = await chooseCantoneseContent(next).catch(() => false);
    if (!isKnown) toast.info(t('settings.cantoneseSyncLater'));
  }
  function choose(change: Partial<CantoneseContentPreference>): void {
    const next = { ...preference, ...change };
    if (isSignedIn) void tellAccount(next);
    else setCantoneseContentPreference(next);
  }
  return { preference, choose };
}
