import type { LearningHub } from '../../../src/core/records/progress';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { bookIn } from '../../named';
import { daysOfStudy, wordTotals } from '../../study/figures';
import { type LearnerWord, stateOf } from '../../study/learnerWords';
import { progressIn } from '../../study/progress';
import { streakOf } from '../../study/streak';
import { reviewsDue } from './due';

type Category = NonNullable<LearningHub['wordClassification']>['classifications'][number]['category'];

function categoryOf(word: LearnerWord): Category | undefined {
  const state = stateOf(word);
  if (!state) return 'new';
  if (state === 'ignored') return undefined;
  if (state === 'forgotten') return 'forgotten';
  return state === 'fuzzy' ? 'learning' : 'mastered';
}

/** How the learner stands with one book, and with the language as a whole. */
export function hub(call: Call): LearningHub {
  const { learner, language, now } = call;
  const progress = progressIn(bookIn(call), learner.id, now);
  const { learned, mastered } = wordTotals(learner.id, language);
  const reviewStats = reviewsDue(call);
  const counts: Record<Category, number> = { new: 0, learning: 0, forgotten: 0, mastered: 0 };
  for (const id of progress.ids) {
    const category = categoryOf(progress.word(id));
    if (category) counts[category] += 1;
  }
  const { streakDays, totalLoginDays } = streakOf(learner.id, dayOf(now));
  return {
    learningStats: { totalMastered: mastered, totalLearned: learned, reviewWordsDue: reviewStats.dueToday },
    learningOverview: { statusDistribution: { remembered: mastered }, reviewStats },
    wordClassification: {
      totalWords: progress.ids.length,
      classifications: (Object.keys(counts) as Category[]).map((category) => ({
        category,
        count: counts[category],
      })),
    },
    learningHistory: {
      records: daysOfStudy(learner.id, language)
        .filter(({ words }) => words > 0)
        .map(({ day, words }) => ({ date: day, count: words })),
    },
    streakInfo: { streakDays, totalLoginDays },
  };
}
