import type { Call } from '../../call';
import { type Change, collection, save } from '../../records';

interface Round {
  runId: string;
  reply: object;
}

/** A round of an exam point that arrives again, because its reply got lost, is answered as before and counts once. */
export function answerOnce<Reply extends object>(
  { learner, input }: Call,
  pointId: string,
  answer: () => { reply: Reply; changes: Change[] },
): Reply {
  // The last one of each point: nobody begins another before they have seen what came of it.
  const rounds = collection<Round>(`exam-rounds/${learner.id}`);
  const runId = input.maybeText('runId');
  const last = rounds.get(pointId);
  if (runId && last?.runId === runId) return last.reply as Reply;
  const { reply, changes } = answer();
  save(...changes, ...(runId ? [rounds.put(pointId, { runId, reply })] : []));
  return reply;
}
