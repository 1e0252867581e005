import { experienceApi } from '../../core/endpoints/experienceApi';

export const XP_CORRECT_ANSWER = 10;
export const XP_WRONG_ANSWER = 2;

export const calculateXP = (correct: boolean): number => (correct ? XP_CORRECT_ANSWER : XP_WRONG_ANSWER);

/** Gives a signed-in learner the points of an answer. Nobody waits for it, and nothing is said when it fails. */
export function awardXp(correct: boolean, source: string): void {
  void experienceApi.addXP(calculateXP(correct), source).catch(() => {});
}
