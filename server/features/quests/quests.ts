import type { DailyQuest } from '../../../src/core/records/progress';
import { addDays } from '../../../src/core/time/dates';
import type { Bilingual } from '../../../src/data/wordFile';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { textIn } from '../../content/localized';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';
import { type Action, allActions } from '../../study/actions';
import { activeBook } from '../../study/activeBook';
import { award } from '../../study/points';
import { progressIn, newWords as unlearned } from '../../study/progress';
import { secondsSince } from '../../study/studyTime';

/** What a learner did from the first day of a quest until now. */
interface Deeds {
  actions: Action[];
  seconds: number;
}

interface Quest {
  code: string;
  name: Bilingual;
  /** Low enough for the smallest learning plan. */
  target: number;
  xp: number;
  count(deeds: Deeds): number;
  /** Missing when the quest can always be done. */
  isPossible?(call: Call): boolean;
}

const claims = (userId: string) => collection<{ at: number }>(`quest-claims/${userId}`);

const newWords = {
  count: ({ actions }: Deeds) => actions.filter(({ isNew }) => isNew).length,
  isPossible({ learner, language, now }: Call): boolean {
    const book = activeBook(learner.id, language);
    return !book || unlearned(progressIn(book, learner.id, now)).length > 0;
  },
};

const DAILY: Quest[] = [
  {
    code: 'new-words',
    name: { zh: '学 5 个新词', en: 'Learn 5 new words' },
    target: 5,
    xp: 10,
    ...newWords,
  },
  {
    code: 'answers',
    name: { zh: '答 15 次单词', en: 'Answer 15 words' },
    target: 15,
    xp: 10,
    count: ({ actions }) => actions.length,
  },
  {
    code: 'minutes',
    name: { zh: '学习 10 分钟', en: 'Study for 10 minutes' },
    target: 10,
    xp: 15,
    count: ({ seconds }) => Math.floor(seconds / 60),
  },
];

const WEEKLY: Quest[] = [
  {
    code: 'study-days',
    name: { zh: '一周学习 5 天', en: 'Study on 5 days' },
    target: 5,
    xp: 40,
    count: ({ actions }) => new Set(actions.map(({ day }) => day)).size,
  },
  {
    code: 'new-words',
    name: { zh: '一周学 25 个新词', en: 'Learn 25 new words' },
    target: 25,
    xp: 40,
    ...newWords,
  },
];

function questsSince(firstDay: string, type: string, quests: Quest[], call: Call): DailyQuest[] {
  const { learner, language, locale } = call;
  const deeds: Deeds = {
    actions: allActions(learner.id).filter(
      (action) => action.language === language && action.day >= firstDay,
    ),
    seconds: secondsSince(learner.id, language, Date.parse(`${firstDay}T00:00:00`)),
  };
  return quests.flatMap(({ code, name, target, xp, count, isPossible }) => {
    const progress = Math.min(target, count(deeds));
    if (progress < target && isPossible?.(call) === false) return [];
    // With the first day in its id, it is a new quest tomorrow or next week.
    const id = `${type}-${code}-${firstDay}`;
    return {
      id,
      code,
      type,
      name: textIn(name, locale),
      targetValue: target,
      xpReward: xp,
      progress,
      progressPercent: Math.floor((progress / target) * 100),
      isCompleted: progress === target,
      isClaimed: claims(learner.id).get(id) !== undefined,
    };
  });
}

export const daily = (call: Call) => questsSince(dayOf(call.now), 'daily', DAILY, call);

/** The week begins on Monday. */
export function weekly(call: Call) {
  const today = dayOf(call.now);
  const sinceMonday = (new Date(`${today}T12:00:00`).getDay() + 6) % 7;
  return questsSince(addDays(today, -sinceMonday), 'weekly', WEEKLY, call);
}

/** Pays the reward of a finished quest, once. */
export function claim(call: Call): { xpAwarded: number } {
  const { learner, input, now } = call;
  const quest = [...daily(call), ...weekly(call)].find(({ id }) => id === input.text('questId'));
  if (!quest?.isCompleted) {
    throw new Refusal(400, { zh: '任务还没有完成', en: 'This quest isn’t finished yet' });
  }
  if (quest.isClaimed)
    throw new Refusal(409, { zh: '奖励已经领过了', en: 'You already claimed this reward' });
  save(claims(learner.id).put(quest.id, { at: now }), award(learner.id, quest.xpReward, now));
  return { xpAwarded: quest.xpReward };
}
