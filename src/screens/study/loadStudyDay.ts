import { getStudyDayString } from '../../core/time/studyClock';
import { mobileUserCache } from '../../core/userCache';
import { loadBuiltInWords, preloadGuestContent } from '../../dictionary/builtInBook';
import { loadGuestWords } from '../../learning/plan/previewWords';
import { storedWordIds } from './controller/runStorage';

/**
 * Loads the themes of the built-in book that the first page needs, and no others: those of today's runs, which store
 * only the ids of their words, and a guest's.
 */
export async function loadStudyDay(): Promise<void> {
  await preloadGuestContent();
  await Promise.all([
    loadBuiltInWords(storedWordIds(getStudyDayString())),
    // The session may not be restored yet. A learner's words come with the plan, so only guests need these.
    mobileUserCache.getUserInfo() ? undefined : loadGuestWords(),
  ]);
}
