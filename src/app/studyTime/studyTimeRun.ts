import { endStudyTime, heartbeatStudyTime, startStudyTime } from '../../core/endpoints/studyTime';
import { markStale } from '../../core/queries/markStale';
import { queryClient } from '../../core/queries/queryClient';

const TICK = 50_000;
const LONGEST_SESSION = 1_500_000;

/** Counts study time on the server until the returned function is called. What fails is repaired by the next tick. */
export function runStudyTime(userId: string, module: string, languageCode: string): () => void {
  let session: { id: string; startedAt: number } | null = null;
  let stopped = false;
  let busy = false;

  async function start(): Promise<void> {
    const id = await startStudyTime(module, languageCode);
    if (!id) return;
    if (stopped) await end(id);
    else session = { id, startedAt: Date.now() };
  }

  async function end(id: string): Promise<void> {
    await endStudyTime(id);
    // An open report shows this time, too.
    markStale(queryClient, ['study-time-total', userId, languageCode], ['learning-report']);
  }

  async function renew(): Promise<void> {
    if (!session) return start();
    const { id, startedAt } = session;
    const isOld = Date.now() - startedAt >= LONGEST_SESSION;
    if (!isOld && (await heartbeatStudyTime(id))) return;
    session = null;
    if (isOld) await end(id).catch(() => {});
    if (!stopped) await start();
  }

  async function tick(): Promise<void> {
    if (busy) return;
    busy = true;
    await renew().catch(() => {});
    busy = false;
  }

  void tick();
  const ticks = setInterval(() => void tick(), TICK);
  return () => {
    stopped = true;
    clearInterval(ticks);
    if (session) end(session.id).catch(() => {});
    session = null;
  };
}
