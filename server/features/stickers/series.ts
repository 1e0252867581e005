import { allActions, isRecalled } from '../../study/actions';
import { answerTotals, LANGUAGES } from '../../study/figures';
import { finishedLessons } from '../../study/finishedLessons';
import { levelAt, pointsOf } from '../../study/points';
import { streakOf } from '../../study/streak';
import { countEvents } from './events';

/** From which value on each series reaches its four tiers. */
export const THRESHOLDS = {
  streak: [3, 7, 30, 100],
  vocab: [50, 300, 1000, 5000],
  write: [1, 100, 500, 2000],
  dictation: [1, 50, 300, 1000],
  level: [5, 10, 20, 40],
  reading: [1, 5, 10, 30],
  listen: [1, 20, 100, 300],
  early: [1, 7, 30, 100],
  night: [1, 7, 30, 100],
  review: [1, 3, 10, 30],
  academy: [1, 20, 60, 150],
  speak: [1, 50, 300, 1000],
} as const;

export type Series = keyof typeof THRESHOLDS;

/** Nothing in the client finishes a book or a dictation yet. */
export const isPlanned = (series: Series): boolean => series === 'reading' || series === 'listen';

const EARLY_UNTIL = 7;
const NIGHT_FROM = 23;

/** Days on which the learner's own clock showed a fitting hour at an answer. */
function daysAt(userId: string, timeZone: string | undefined, isFitting: (hour: number) => boolean): number {
  const clock = new Intl.DateTimeFormat('en-CA', {
    timeZone,
    dateStyle: 'short',
    timeStyle: 'short',
    hourCycle: 'h23',
  });
  const days = new Set<string>();
  for (const { at } of allActions(userId)) {
    const [day = '', time = ''] = at === undefined ? [] : clock.format(at).split(', ');
    if (day && isFitting(Number.parseInt(time, 10))) days.add(day);
  }
  return days.size;
}

/** How far the learner has come in every series. */
export function seriesValues(
  userId: string,
  today: string,
  timeZone: string | undefined,
): Record<Series, number> {
  const { remembered, written } = answerTotals(userId);
  return {
    streak: streakOf(userId, today).longest,
    vocab: remembered,
    write: written,
    dictation: allActions(userId).filter(isRecalled).length,
    level: levelAt(pointsOf(userId)).level,
    reading: 0,
    listen: 0,
    early: daysAt(userId, timeZone, (hour) => hour < EARLY_UNTIL),
    night: daysAt(userId, timeZone, (hour) => hour >= NIGHT_FROM),
    review: countEvents(userId, 'review'),
    academy: LANGUAGES.reduce((sum, language) => sum + finishedLessons(userId, language).size, 0),
    speak: countEvents(userId, 'speak'),
  };
}
