import type { LearningReminder } from './learningReminder';

/** A closed page reminds nobody, so the browser has no reminder. */
export const learningReminder = (): LearningReminder | null => null;

export const requestNotificationPermission = async (): Promise<boolean> => false;
