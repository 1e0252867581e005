import { getLearningLanguage } from '../../../core/learningLanguage';
import { writeLastAcademyPane } from '../../../courses/academyPanes';
import {
  getOnboardingDailyGoal,
  getOnboardingPurposes,
  preferredAcademyPane,
  preferredStarterTrackID,
} from '../../../courses/learningGoals';
import { writeCourseTrack } from '../../../courses/starter/progress';
import { chromeT } from '../../../i18n/uiLocale';
import { toast } from '../../../ui/toasts';

export type SaveGoal = (dailyNewWords: number) => Promise<unknown>;

/**
 * Stores the Academy's first pane and the daily goal. Returns whether the server has accepted the goal; if not, the
 * learner gets in all the same, and is told.
 */
export async function persistLanding(saveGoal: SaveGoal): Promise<boolean> {
  const language = getLearningLanguage();
  const purposes = getOnboardingPurposes();
  writeLastAcademyPane(language, preferredAcademyPane(purposes));
  const track = preferredStarterTrackID(purposes, language);
  if (track) writeCourseTrack(language, track);
  return saveGoal(getOnboardingDailyGoal()).then(
    () => true,
    () => false,
  );
}

export const tellGoalNotSaved = (): void => toast.error(chromeT('onboarding.goalNotSaved'));
