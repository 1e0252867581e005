import type { ExperienceHub, LeaderboardEntry } from '../../../src/core/records/progress';
import { allAccounts } from '../../accounts/accounts';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { levelAt, pointsOf } from '../../study/points';
import { streakOf } from '../../study/streak';
import { countTiers } from '../stickers/wall';

/** Everybody who learns on this server. */
function ranking(): LeaderboardEntry[] {
  const learners = allAccounts().map(({ id, nickname, username, avatar }) => {
    const { level, totalXp } = levelAt(pointsOf(id));
    return { userId: id, displayName: nickname || username, username, avatar, totalXp, level };
  });
  learners.sort((a, b) => b.totalXp - a.totalXp);
  return learners.map((learner, place) => ({ ...learner, rank: place + 1 }));
}

export const leaderboard = ({ input }: Call): LeaderboardEntry[] =>
  ranking().slice(0, input.count('limit', 20, 1, 100));

export function hub({ learner, input, now }: Call): ExperienceHub {
  const wants = (part: string) => input.flag(`include${part}`) !== false;
  const all = wants('Leaderboard') ? ranking() : undefined;
  const { streakDays, totalLoginDays } = streakOf(learner.id, dayOf(now));
  return {
    ...(wants('Xp') && {
      xpInfo: {
        ...levelAt(pointsOf(learner.id)),
        rank: all?.find(({ userId }) => userId === learner.id)?.rank,
      },
    }),
    ...(wants('Streak') && { streakInfo: { streakDays, totalLoginDays } }),
    ...(all && { leaderboard: all.slice(0, 20) }),
    ...(wants('Achievements') && { achievementStats: { totalAchievements: countTiers(learner.id) } }),
  };
}
