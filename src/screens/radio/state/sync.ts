import { queryClient } from '../../../core/queries/queryClient';
import { chromeT } from '../../../i18n/uiLocale';
import { loadBookPage } from './bookPages';
import { flash } from './notices';
import { radio, setRadio } from './radioStore';
import { stop } from './stop';

/** Asks the server again, for the book too: without it there are no lists. */
async function fetchLists(): Promise<void> {
  const order = [['me', 'active-book'], ['radio-words'], ['radio-guest-words']];
  await queryClient.invalidateQueries({ queryKey: ['learning-plan', 'daily-study'], refetchType: 'none' });
  for (const queryKey of order) {
    await queryClient.refetchQueries({ queryKey, type: 'active' }, { throwOnError: true });
  }
}

/** After a failure: also for the pages of the book that are missing. */
export function retryLists(): void {
  setRadio({ errorText: '' });
  const { surroundings, allPages } = radio();
  if (surroundings?.listsState === 'failed') void fetchLists().catch(() => {});
  for (const page of allPages.failed ?? []) void loadBookPage(page);
}

/** Brings the tape in step with the study page. Whether that failed stands on the screen. */
export async function syncLists(): Promise<void> {
  stop();
  try {
    await fetchLists();
    flash(chromeT('radio.syncDone'));
  } catch {}
}
