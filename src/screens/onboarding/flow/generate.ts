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
  /** The shortest time for which the plan is shown, so that it can be read. */
  shownFor: number;
  saveBook: (bookId: string) => Promise<unknown>;
  saveGoal: SaveGoal;
  onBookRefused: (message: string) => void;
  onComplete: () => void;
}

/** The error message, or undefined on success. */
export const refusalOf = (saving: Promise<unknown>): Promise<string | undefined> =>
  saving.then(
    () => undefined,
    (error: unknown) => (error instanceof Error && error.message) || chromeT('onboarding.bookSaveFail'),
  );

/** How long the learner waits until the server has noted that the first run is done. */
const NOTING = 3000;

/** If this fails, the next start tells the server. */
async function tellServer(isSame: () => boolean): Promise<void> {
  try {
    await guideApi.completeGuide(onboardingGuideKey(getLearningLanguage()));
    if (isSame()) await guideApi.completeGuide(ONBOARDING_GUIDE_KEY);
  } catch {}
}

/** Saves the plan. If the learner signs out meanwhile, nothing is stored for the next one. */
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

  // Everything is saved before the wait, so that a learner who closes the page while reading the plan is done.
  const isGoalSaved = await persistLanding(saveGoal);
  if (!isSame()) return;
  HomeCoachMarks.markPending(userId);
  await within(NOTING, tellServer(isSame));
  await shown;
  if (!isSame()) return;

  // With this mark the root may remove the flow, so nothing may be awaited after it.
  markOnboardingDone(userId);
  plan.onComplete();
  if (!isGoalSaved) tellGoalNotSaved();
}
