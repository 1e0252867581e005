import { storage } from '../core/storage/storage';
import type { AcademyPaneKey } from './academyPanes';

const PURPOSES_KEY = 'onboarding-purposes';
const LEVEL_KEY = 'onboarding-level';

/** Why the learner learns, as they have chosen it. */
export function getOnboardingPurposes(): string[] {
  try {
    const stored: unknown = JSON.parse(storage.getItem(PURPOSES_KEY) || '[]');
    return Array.isArray(stored) ? stored.filter((purpose) => typeof purpose === 'string') : [];
  } catch {
    return [];
  }
}

export const getOnboardingLevel = (): string | null => storage.getItem(LEVEL_KEY);

/** Exams have had several names. */
export function normalizeOnboardingPurpose(purpose: string): string {
  const name = purpose.trim().toLowerCase();
  return name === 'exam' || name === 'topik' ? 'jlpt' : name;
}

const PANES = ['starter', 'grammar', 'exam', 'scenario'] as const satisfies AcademyPaneKey[];
type GoalPane = (typeof PANES)[number];

/** The pane that serves the learner's purposes best. */
export function preferredAcademyPane(purposes: readonly string[]): GoalPane {
  const wanted = new Set(purposes.map(normalizeOnboardingPurpose));
  if (wanted.has('jlpt')) return 'exam';
  if (wanted.has('career')) return 'grammar';
  return wanted.has('media') || wanted.has('travel') ? 'scenario' : 'starter';
}

/** All four, the preferred one first. */
export function academyPanePriority(purposes: readonly string[]): GoalPane[] {
  const first = preferredAcademyPane(purposes);
  return [first, ...PANES.filter((pane) => pane !== first)];
}
