import { APP_CONFIGS } from '../../../src/core/edition';
import type { LearningPathDefinition, LearningPathProgress } from '../../../src/core/records/progress';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { textIn } from '../../content/localized';
import { wordTotals } from '../../study/figures';
import { settingsOf } from '../../study/settings';
import { streakOf } from '../../study/streak';
import { isComplete, type Stage, shareOf, stagesOf } from './stages';

/** Each stage's share of the path, in percent. */
const STAGE = 25;

const ENGLISH: Record<string, string> = {
  ja: 'Japanese',
  en: 'English',
  kr: 'Korean',
  th: 'Thai',
  es: 'Spanish',
  yue: 'Cantonese',
  fr: 'French',
  de: 'German',
  ru: 'Russian',
  vi: 'Vietnamese',
};

/** Assumes one lesson a day beside the new words. */
function daysLeft(stages: Stage[], dailyNewWords: number): number {
  const left = ({ done, total }: Stage) => Math.max(0, total - done);
  const words = stages.find(({ id }) => id === 'vocabulary-core');
  const lessons = stages.filter((stage) => stage !== words).reduce((sum, stage) => sum + left(stage), 0);
  return Math.max(words ? Math.ceil(left(words) / dailyNewWords) : 0, lessons);
}

/**
 * Many learners begin with words, or in the middle of the lessons, so the current stage is the one with most progress.
 * The exams come last: one paper is much of their stage, and would lead away from the first lessons.
 */
function currentStage(stages: Stage[]): Stage | undefined {
  const open = stages.filter((stage) => !isComplete(stage));
  const lessons = open.filter(({ id }) => id !== 'exam-core');
  return (lessons.length > 0 ? lessons : open).sort((a, b) => shareOf(b) - shareOf(a))[0];
}

/** Made from what the language has and the learner's own pace: nobody writes paths. */
export async function definition({ learner, language, locale }: Call): Promise<LearningPathDefinition> {
  const label = Object.values(APP_CONFIGS).find(({ languageCode }) => languageCode === language);
  const name = {
    zh: `${label?.languageLabel ?? ''}从零到考试`,
    en: `${ENGLISH[language] ?? ''}, from zero to exams`,
  };
  const stages = await stagesOf(learner.id, language);
  return {
    name: textIn(name, locale),
    estimatedDays: daysLeft(stages, settingsOf(learner.id).dailyNewWords),
  };
}

export async function progress({ learner, language, now }: Call): Promise<LearningPathProgress> {
  const stages = await stagesOf(learner.id, language);
  const completed = stages.filter(isComplete);
  const current = currentStage(stages);
  const { learned, mastered } = wordTotals(learner.id, language);
  const completedModules = completed.map(({ id }) => id);
  return {
    // Clients take how far the current stage is from the total, so no other stage that was begun counts.
    progress: Math.floor(STAGE * (completed.length + (current ? shareOf(current) : 0))),
    completedModules,
    unlockedModules: current ? [...completedModules, current.id] : completedModules,
    currentModuleId: current?.id ?? '',
    wordsLearned: learned,
    wordsMastered: mastered,
    totalActiveDays: streakOf(learner.id, dayOf(now)).totalLoginDays,
  };
}
