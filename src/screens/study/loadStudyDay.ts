import { getStudyDayString } from '../../core/time/studyClock';
import { mobileUserCache } from '../../core/userCache';
import { loadBuiltInWords, preloadGuestContent } from '../../guest/guestContent';
import { loadGuestWords } from '../../learning/plan/previewWords';
import { storedWordIds } from './controller/runStorage';

/**
 * Loads the themes of the book that the page shows first: those of the runs that were begun today, which keep only the
 * names of their words, and a guest's. They are there when the page is drawn, and no others are.
 */
export async function loadStudyDay(): Promise<void> {
  await preloadGuestContent();
  await Promise.all([
    loadBuiltInWords(storedWordIds(getStudyDayString())),
    // The session may still be on its way back; a learner's words come with the plan.
    mobileUserCache.getUserInfo() ? undefined : loadGuestWords(),
  ]);
}
