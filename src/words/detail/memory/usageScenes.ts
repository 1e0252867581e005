import type { LearningAids } from '../../../core/records/word';

/** Where the learner may meet the word. */
export const usageScenes = (aids: LearningAids | undefined): string[] =>
  (aids?.usageScenarios ?? []).filter((scene) => scene.trim());
