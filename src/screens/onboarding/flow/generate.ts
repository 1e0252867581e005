import { setLearningReminderEnabled } from '../../../core/device/reminder';
import { guideApi } from '../../../core/endpoints/guideApi';
import { useLearner } from '../../../core/learner';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { within } from '../../../core/within';
import { chromeT } from '../../../i18n/uiLocale';
import { HomeCoachMarks } from '../homeCoachMarks';
import { markOnboardingDone, ONBOARDING_GUIDE_KEY, onboardingGuideKey } from '../onboardingDone';
import { type OnboardingPrefsState, storeAnswers } from './answers';
import { persistLanding, type SaveGoal, tellGoalNotSaved } from './persistLanding';
import { sameLearner } from './sameLearner';

export interface Plan {
  answers: OnboardingPrefsState;
  bookId?: string;
  /** How long the page with the plan stays at least, so that it can be read. */
  shownFor: number;
  saveBook: (bookId: string) => Promise<unknown>;
  saveGoal: SaveGoal;
  onBookRefused: (message: string) => void;
  onComplete: () => void;
}

/** The reason in words, or nothing when all went well. */
export const refusalOf = (saving: Promise<unknown>): Promise<string | undefined> =>
  saving.then(
    () => undefined,
    (error: unknown) => (error instanceof Error && error.message) || chromeT('onboarding.bookSaveFail'),
  );

/** How long the learner waits for the server to note that they are through. */
const NOTING = 3000;

/** A server that cannot be told will be told by the next start. */
async function tellServer(isSame: () => boolean): Promise<void> {
  try {
    await guideApi.completeGuide(onboardingGuideKey(getLearningLanguage()));
    if (isSame()) await guideApi.completeGuide(ONBOARDING_GUIDE_KEY);
  } catch {}
}

/** Makes the plan hold. A learner who has gone meanwhile leaves nothing behind for the next one. */
export async function generate({ answers, bookId, saveBook, saveGoal, ...plan }: Plan): Promise<void> {
  const userId = useLearner.getState().user?.id;
  const isSame = sameLearner();
  const shown = new Promise((resolve) => setTimeout(resolve, plan.shownFor));
  storeAnswers(answers);
  void setLearningReminderEnabled(answers.reminderEnabled, answers.reminderTime);

  const refusal = bookId && (await refusalOf(saveBook(bookId)));
  if (refusal) {
    await shown;
    if (isSame()) plan.onBookRefused(refusal);
    return;
  }
  if (!isSame()) return;

  // Whoever closes the page while they read the plan is through: all is saved before the wait.
  const isGoalSaved = await persistLanding(saveGoal);
  if (!isSame()) return;
  HomeCoachMarks.markPending(userId);
  await within(NOTING, tellServer(isSame));
  await shown;
  if (!isSame()) return;

  // The mark lets the root take the flow away: nothing may wait after it.
  markOnboardingDone(userId);
  plan.onComplete();
  if (!isGoalSaved) tellGoalNotSaved();
}
