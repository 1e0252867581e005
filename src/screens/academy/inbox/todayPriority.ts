import type { AcademyPaneKey } from '../../../courses/academyPanes';
import { academyPanePriority } from '../../../courses/learningGoals';
import type { MessageKey } from '../../../i18n/messages';
import type { Translate } from '../../../i18n/uiLocale';

export interface AcademyPriorityTask {
  id: `rec-${'exam-due' | 'exam-purpose' | 'scenario-purpose' | 'grammar-purpose' | 'starter-purpose'}`;
  title: string;
  subtitle?: string;
  /** From 0 to 100. Missing while it is not known. */
  percent?: number;
  countsTowardBadge: boolean;
  action: { type: 'route'; name: 'ExamReview' } | { type: 'pane'; tab: AcademyPaneKey };
}

export interface AcademyTodaySnapshot {
  examDue?: number;
  examRemembered?: number;
  examTotal?: number;
  /** Completed chapters. */
  grammarDone?: number;
}

export interface AcademyStarterSummary {
  nextTitle: string;
  done: number;
  total: number;
  percent: number;
  levelHint: string;
}

interface Today {
  snapshot: AcademyTodaySnapshot;
  purposes: readonly string[];
  starter: AcademyStarterSummary;
  /** Whether there is a course to lead to. */
  isBuilt(pane: AcademyPaneKey): boolean;
  t: Translate;
}

const LEVEL_HINTS: [levels: string[], hint: MessageKey][] = [
  [['kana', 'basic', 'beginner'], 'academy.level.kana'],
  [['mid', 'intermediate'], 'academy.level.mid'],
  [['high', 'advanced'], 'academy.level.high'],
];

export function starterLevelHintKey(level?: string | null): MessageKey {
  const name = level?.trim().toLowerCase() ?? '';
  return LEVEL_HINTS.find(([levels]) => levels.includes(name))?.[1] ?? 'academy.level.zero';
}

export const percentOf = (done: number, total: number): number =>
  total > 0 ? Math.min(100, Math.round((done / total) * 100)) : 0;

/** The one task to begin with: what is due, else what serves the learner's purposes. */
export function buildAcademyTodayPriority(today: Today): AcademyPriorityTask | undefined {
  const { snapshot, purposes, isBuilt, t } = today;
  const { examDue = 0, examRemembered: remembered = 0, examTotal: total = 0 } = snapshot;
  if (examDue > 0) {
    return {
      id: 'rec-exam-due',
      title: t('academy.today.clearDue', { count: examDue }),
      ...(total > 0 && {
        subtitle: t('academy.today.clearDueSub', { remembered, total }),
        percent: percentOf(remembered, total),
      }),
      countsTowardBadge: true,
      action: { type: 'route', name: 'ExamReview' },
    };
  }
  const pane = academyPanePriority(purposes).find((key) => isBuilt(key) && (key !== 'exam' || total > 0));
  return pane && { ...TASKS[pane](today), action: { type: 'pane', tab: pane } };
}

const TASKS = {
  exam: ({ snapshot: { examRemembered: remembered = 0, examTotal: total = 0 }, t }: Today) => ({
    id: 'rec-exam-purpose' as const,
    title: t('academy.today.exam'),
    subtitle: t('academy.today.examSub', { remembered, total }),
    percent: percentOf(remembered, total),
    countsTowardBadge: remembered < total,
  }),
  scenario: ({ t }: Today) => ({
    id: 'rec-scenario-purpose' as const,
    title: t('academy.today.scenario'),
    subtitle: t('academy.today.scenarioSub'),
    percent: 0,
    countsTowardBadge: true,
  }),
  grammar: ({ snapshot: { grammarDone = 0 }, t }: Today) => ({
    id: 'rec-grammar-purpose' as const,
    title: t('academy.today.grammar'),
    subtitle: t('academy.today.grammarPurposeSub'),
    percent: Math.min(92, grammarDone * 2),
    countsTowardBadge: true,
  }),
  starter: ({ starter: { nextTitle, done, total, percent, levelHint }, t }: Today) => ({
    id: 'rec-starter-purpose' as const,
    title: nextTitle || t('academy.continueStarter'),
    subtitle:
      total > 0
        ? t('academy.today.starterSub', { done, total, hint: levelHint || t('academy.level.zero') })
        : levelHint || t('academy.today.progressSub', { percent }),
    percent,
    countsTowardBadge: percent < 100,
  }),
};
