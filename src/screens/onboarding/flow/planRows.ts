/*
 * Turns the answers into three translated sentences for the plan: the pane to begin with, the
 * starting level, and the daily goal with the reminder. The pane comes from the same function that
 * persistLanding uses, so for the same purposes the text names the pane that is stored.
 */
import { visibleAcademyTabs } from '../../../courses/academyPanes';
import { preferredAcademyPane } from '../../../courses/learningGoals';
import type { Translate } from '../../../i18n/uiLocale';
import { displayTime } from '../steps/displayTime';
import { levelSubtitleKey } from '../steps/goalTexts';
import type { OnboardingPrefsState } from './answers';

/** What the pane that suits these purposes is called. */
export function preferredPaneLabel(purposes: readonly string[], language: string, t: Translate): string {
  const pane = preferredAcademyPane(purposes);
  // A pane without a visible tab in this language is named by its bare key.
  return visibleAcademyTabs(language, t).find(({ key }) => key === pane)?.label ?? pane;
}

/** The plan in three lines. */
export function planRows(answers: OnboardingPrefsState, language: string, t: Translate): string[] {
  const { purposes, level, goal, reminderEnabled, reminderTime } = answers;
  const reminder = reminderEnabled
    ? t('onboarding.tour.planReminderAt', { time: displayTime(reminderTime) })
    : t('onboarding.tour.planNoReminder');
  return [
    t('onboarding.tour.planAcademy', { pane: preferredPaneLabel(purposes, language, t) }),
    t('onboarding.tour.starterFrom', { detail: t(levelSubtitleKey(level, language)) }),
    t('onboarding.tour.planDaily', { count: goal, reminder }),
  ];
}
