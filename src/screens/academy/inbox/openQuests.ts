import type { DailyQuest } from '../../../core/records/progress';

/** Still to be done. */
export const isOpenQuest = ({ isCompleted, isClaimed }: DailyQuest): boolean => !isCompleted && !isClaimed;
