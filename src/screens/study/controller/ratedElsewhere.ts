import { fetchRatedToday } from '../../../learning/plan/usePlan';
import { removeStudyWords } from '../studyFlowRebuild';
import { withState } from './studyRun';
import type { StudyRunner } from './studyRunner';

/**
 * A new word that was begun here stays in the run when the plan leaves it out: the learner may have chosen fewer words
 * a day, or more words than the plan has. But it may also have been rated in another place, and would count twice; so
 * the plan is asked which it was.
 */
export async function dropWordsRatedElsewhere(runner: StudyRunner): Promise<void> {
  const { userId, source, studyDay, client } = runner.now;
  const planned = new Set(source.words.map(({ id }) => id));
  const { learnIds = [], ratings = {} } = runner.run?.state ?? {};
  if (learnIds.every((id) => ratings[id] || planned.has(id))) return;

  const isCurrent = runner.watchTurn();
  const rated = await fetchRatedToday(client, userId, source.bookId, studyDay).catch(() => []);
  const { run } = runner;
  if (!run || run.isRepeat || !isCurrent() || runner.isBusy) return;
  const elsewhere = rated.filter((id) => !run.state.ratings[id]);
  const next = removeStudyWords(run.state, run.words, elsewhere);
  if (next.state === run.state) return;
  if (next.words.length === 0) runner.giveUp(run);
  else runner.setRun({ ...withState(run, next.state), words: next.words });
}
