import type { ExperienceHub } from '../../src/core/records/progress';
import { dayOf } from '../clock';
import { type Change, collection, save } from '../records';
import { allActions } from './actions';
import { LANGUAGES } from './figures';
import { finishedLessons } from './finishedLessons';

const WORD_KNOWN = 10;
const WORD_MISSED = 2;
const LESSON = 20;

/** Points that were awarded one by one, by the study day: games, quests and stickers. */
const awarded = (userId: string) => collection<{ points: number }>(`points/${userId}`);

/** To be kept together with whatever earns it, so that nothing is paid twice. */
export function award(userId: string, points: number, now: number): Change {
  const days = awarded(userId);
  const day = dayOf(now);
  return days.put(day, { points: (days.get(day)?.points ?? 0) + points });
}

export const addPoints = (userId: string, points: number, now: number): void =>
  save(award(userId, points, now));

/** Each word brings its points once a day, those of its best answer. */
function pointsOfStudy(userId: string): number {
  const words = new Map<string, number>();
  for (const { day, language, wordId, rating } of allActions(userId)) {
    const place = `${day} ${language} ${wordId}`;
    const points = rating === 2 ? WORD_KNOWN : WORD_MISSED;
    words.set(place, Math.max(points, words.get(place) ?? 0));
  }
  return [...words.values()].reduce((sum, points) => sum + points, 0);
}

/** All that a learner has ever earned, over all editions. */
export function pointsOf(userId: string): number {
  const lessons = LANGUAGES.reduce((sum, language) => sum + finishedLessons(userId, language).size, 0);
  const posted = awarded(userId)
    .values()
    .reduce((sum, { points }) => sum + points, 0);
  return posted + pointsOfStudy(userId) + lessons * LESSON;
}

const beginningOf = (level: number) => 50 * level * (level - 1);

export function levelAt(points: number): NonNullable<ExperienceHub['xpInfo']> {
  let level = 1;
  while (beginningOf(level + 1) <= points) level += 1;
  const currentLevelXp = beginningOf(level);
  const nextLevelXp = beginningOf(level + 1);
  const progressPercent = Math.floor((100 * (points - currentLevelXp)) / (nextLevelXp - currentLevelXp));
  return { level, totalXp: points, currentLevelXp, nextLevelXp, progressPercent };
}
