import { unwrap } from '../../core/api/apiClient';
import { activeBookApi } from '../../core/endpoints/activeBookApi';
import { guideApi } from '../../core/endpoints/guideApi';
import { getLearningLanguage } from '../../core/learningLanguage';
import type { GuideStatus } from '../../core/records/account';
import { within } from '../../core/within';
import { getActiveLearningBookId } from '../../learning/books/activeBook';
import { ONBOARDING_GUIDE_KEY, onboardingGuideKey } from '../../screens/onboarding/onboardingDone';

/** A connection that hangs may be dead, and a new one answers. */
const PATIENCE = 8000;

/** For one lost answer, an old learner would go through the first run, which changes their book and their goal. */
async function askGuideStatus() {
  const reply = await within(PATIENCE, guideApi.getGuideStatus());
  return reply?.code === 200 ? reply : guideApi.getGuideStatus();
}

/** Older installs know one guide for all languages; it counts together with a book of this one. */
async function isDoneByOlderInstall(guides: GuideStatus, userId: string): Promise<boolean> {
  if (guides[ONBOARDING_GUIDE_KEY] !== true) return false;
  try {
    const book = unwrap(await activeBookApi.getActiveBook(userId, getLearningLanguage()));
    return Boolean(getActiveLearningBookId(book));
  } catch {
    return false;
  }
}

/**
 * Asks the server whether this learner has been through the first run, and tells it when only this device knew.
 * A request that fails leaves the question open; the caller then goes by what the device knows.
 */
export async function isOnboardedOnServer(userId: string, doneHere: boolean): Promise<boolean> {
  const guideKey = onboardingGuideKey(getLearningLanguage());
  const reply = await askGuideStatus();
  const guides = (reply.code === 200 && reply.data) || {};
  const isKnown = guides[guideKey] === true;
  const isDone = isKnown || (!doneHere && (await isDoneByOlderInstall(guides, userId)));
  if (!isKnown && (isDone || doneHere)) guideApi.completeGuide(guideKey).catch(() => {});
  return isDone;
}
