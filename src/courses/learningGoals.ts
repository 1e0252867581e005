import { OTHER_CODES } from '../core/language';
import { storage } from '../core/storage/storage';
import type { AcademyPaneKey } from './academyPanes';
import { availableStarterTracks, type CourseTrackId, DEFAULT_TRACK } from './starter/tracks';

const PURPOSES_KEY = 'onboarding-purposes';
const LEVEL_KEY = 'onboarding-level';
const DAILY_GOAL_KEY = 'onboarding-daily-goal';
const USUAL_DAILY_GOAL = 20;

/** What the first run offers. What is stored stays a list of texts: earlier versions had other names. */
export type OnboardingPurpose = 'media' | 'jlpt' | 'travel' | 'career';

/** Why the learner learns, as they have chosen it. */
export function getOnboardingPurposes(): string[] {
  try {
    const stored: unknown = JSON.parse(storage.getItem(PURPOSES_KEY) || '[]');
    return Array.isArray(stored) ? stored.filter((purpose) => typeof purpose === 'string') : [];
  } catch {
    return [];
  }
}

export const setOnboardingPurposes = (purposes: readonly string[]): boolean =>
  storage.setItem(PURPOSES_KEY, JSON.stringify(purposes));

export const getOnboardingLevel = (): string | null => storage.getItem(LEVEL_KEY);
export const setOnboardingLevel = (level: OnboardingLevel): boolean => storage.setItem(LEVEL_KEY, level);

/** How many new words a day the learner wished for. The server's setting decides. */
export function getOnboardingDailyGoal(): number {
  const goal = Number(storage.getItem(DAILY_GOAL_KEY));
  return Number.isFinite(goal) && goal > 0 ? goal : USUAL_DAILY_GOAL;
}

export const setOnboardingDailyGoal = (goal: number): boolean =>
  storage.setItem(DAILY_GOAL_KEY, String(goal));

/** Earlier versions stored exams under other names. */
export function normalizeOnboardingPurpose(purpose: string): string {
  const name = purpose.trim().toLowerCase();
  return name === 'exam' || name === 'topik' ? 'jlpt' : name;
}

/** Korean and Japanese have a second code each; every other one stays as it is. */
export function normalizeOnboardingLanguage(code: string): string {
  const language = code.trim().toLowerCase();
  return OTHER_CODES[language] ?? language;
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

const ENGLISH_AT_WORK: CourseTrackId = 'kpop';

/** The goal of the starter course that serves the learner's purposes best, if the language has one. */
export function preferredStarterTrackID(
  purposes: readonly string[],
  language: string,
): CourseTrackId | undefined {
  const wanted = new Set(purposes.map(normalizeOnboardingPurpose));
  const offered = availableStarterTracks(language);
  const first = (...tracks: CourseTrackId[]) => tracks.find((track) => offered.includes(track));
  return (
    (wanted.has('travel') && first('travel')) ||
    (wanted.has('media') && first('listening')) ||
    (wanted.has('jlpt') && first('topik1', 'listening')) ||
    (wanted.has('career') &&
      (normalizeOnboardingLanguage(language) === 'en' ? first(ENGLISH_AT_WORK) : first('listening'))) ||
    undefined
  );
}

const fallbackStarterTrackID = (language: string): CourseTrackId =>
  availableStarterTracks(language).includes('core') ? 'core' : DEFAULT_TRACK;

/** The stored goal where the language offers it, else the best one. */
export function resolveStarterTrackID(
  stored: CourseTrackId | null,
  purposes: readonly string[],
  language: string,
): CourseTrackId {
  if (stored && availableStarterTracks(language).includes(stored)) return stored;
  return preferredStarterTrackID(purposes, language) ?? fallbackStarterTrackID(language);
}

export type OnboardingLevel = 'zero' | 'kana' | 'mid' | 'high';

const LEVELS = new Map<string, OnboardingLevel>([
  ['kana', 'kana'],
  ['basic', 'kana'],
  ['beginner', 'kana'],
  ['mid', 'mid'],
  ['intermediate', 'mid'],
  ['high', 'high'],
  ['advanced', 'high'],
]);

/** Earlier versions stored levels under other names. */
export const normalizeOnboardingLevel = (level?: string | null): OnboardingLevel =>
  LEVELS.get(level?.trim().toLowerCase() ?? '') ?? 'zero';

/** The unit with which a learner of this level begins. */
export function preferredStarterUnitOrder(
  level: string | null | undefined,
  units: readonly { order: number; stage: number }[],
): number {
  const sorted = [...units].sort((a, b) => a.stage - b.stage || a.order - b.order);
  const orderAt = (place: number) => sorted[Math.floor(place)]?.order ?? 1;
  const from = (stage: number) => sorted.find((unit) => unit.stage >= stage)?.order;
  switch (normalizeOnboardingLevel(level)) {
    case 'zero':
      return orderAt(0);
    case 'kana': {
      const letters = sorted.filter(({ stage }) => stage === 0);
      return (letters.length > 1 && letters[Math.floor(letters.length / 2)]?.order) || orderAt(0);
    }
    case 'mid':
      return from(1) ?? orderAt(sorted.length * 0.4);
    case 'high':
      return from(2) ?? from(1) ?? orderAt((sorted.length * 2) / 3);
  }
}
