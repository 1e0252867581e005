import { queryClient } from '../../../core/queries/queryClient';
import { chromeT } from '../../../i18n/uiLocale';
import { loadBookPage } from './bookPages';
import { flash } from './notices';
import { radio, setRadio } from './radioStore';
import { stop } from './stop';

/** Asks the server for the lists again. The book comes first, because the lists depend on it. */
async function fetchLists(): Promise<void> {
  const order = [['me', 'active-book'], ['radio-words'], ['radio-guest-words']];
  await queryClient.invalidateQueries({ queryKey: ['learning-plan', 'daily-study'], refetchType: 'none' });
  for (const queryKey of order) {
    await queryClient.refetchQueries({ queryKey, type: 'active' }, { throwOnError: true });
  }
}

/** For another try after a failure, which includes missing pages of the book. */
export function retryLists(): void {
  setRadio({ errorText: '' });
  const { surroundings, allPages } = radio();
  if (surroundings?.listsState === 'failed') void fetchLists().catch(() => {});
  for (const page of allPages.failed ?? []) void loadBookPage(page);
}

/** Updates the tape from the study page. A failure is shown on the screen. */
export async function syncLists(): Promise<void> {
  stop();
  try {
    await fetchLists();
    flash(chromeT('radio.syncDone'));
  } catch {}
}
