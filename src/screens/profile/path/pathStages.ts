import type { LearningPathProgress } from '../../../core/records/progress';
import type { MessageKey } from '../../../i18n/messages';

export const GROWTH_PATH_STAGES = [
  { id: 'starter', title: 'profile.stageStarter', detail: 'profile.stage1Detail' },
  { id: 'vocabulary-core', title: 'profile.stageCoreVocab', detail: 'profile.stage2Detail' },
  { id: 'grammar-core', title: 'profile.stageCoreGrammar', detail: 'profile.stage3Detail' },
  { id: 'exam-core', title: 'profile.stageExam', detail: 'profile.stage4Detail' },
] as const satisfies { id: string; title: MessageKey; detail: MessageKey }[];

export type StageState = 'completed' | 'current' | 'locked';

export interface PathStage {
  id: string;
  /** From 1. */
  index: number;
  title: MessageKey;
  detail: MessageKey;
  state: StageState;
  percent: number;
}

/** What each stage is worth of the whole path, in percent. */
const STAGE = 25;

function stateBy(progress: LearningPathProgress, id: string, place: number): StageState {
  const { completedModules: completed = [], unlockedModules: unlocked = [], currentModuleId = '' } = progress;
  if (completed.includes(id)) return 'completed';
  const isNamed = id === currentModuleId || (!currentModuleId && place === 0) || unlocked.includes(id);
  if (isNamed) return 'current';
  if (unlocked.length > 0) return 'locked';
  return new Set(completed).size === place ? 'current' : 'locked';
}

function stateFrom(overall: number, place: number): StageState {
  if (overall >= 100) return 'completed';
  const current = Math.min(3, Math.floor(overall / STAGE));
  if (place === current) return 'current';
  return place < current ? 'completed' : 'locked';
}

function percentOf(overall: number, completed: number): number {
  const share = Math.round((Math.max(0, overall - STAGE * completed) / STAGE) * 100);
  return Math.min(96, Math.max(8, share || 12));
}

/** The four stages with their state: what the server says of each, or else a guess from the overall progress. */
export function pathStages(overall: number, progress?: LearningPathProgress): PathStage[] {
  const states = GROWTH_PATH_STAGES.map(({ id }, place) =>
    progress ? stateBy(progress, id, place) : stateFrom(overall, place),
  );
  const completed = states.filter((state) => state === 'completed').length;
  const current = states.indexOf('current');
  return GROWTH_PATH_STAGES.map((stage, place) => {
    // Only one stage is the current one.
    const isLater = states[place] === 'current' && place !== current;
    const state = isLater ? 'locked' : (states[place] ?? 'locked');
    const percent = { completed: 100, current: percentOf(overall, completed), locked: 0 }[state];
    return { ...stage, index: place + 1, state, percent };
  });
}
