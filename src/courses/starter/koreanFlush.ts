import { academyProgress } from '../../core/academyProgress';
import { grammarApi } from '../../core/endpoints/grammarApi';
import { starterReviewApi } from '../../core/endpoints/starterReviewApi';
import { type KoreanSyncAction, syncActionId } from './koreanSyncActions';

interface Queue {
  read(): KoreanSyncAction[];
  write(actions: readonly KoreanSyncAction[]): void;
}

async function carryOut(action: KoreanSyncAction): Promise<boolean> {
  if (action.kind === 'starter') return academyProgress.set('kr', 'starter', action.itemKey);
  const { code } = await (action.kind === 'review'
    ? starterReviewApi.enroll(action.languageCode, [action.itemKey])
    : grammarApi.completeChapter(action.chapterId, action.languageCode));
  return code === 200 || code === 201;
}

async function flush(queue: Queue, epoch: number): Promise<void> {
  const isOurs = () => academyProgress.epoch === epoch && academyProgress.identity !== null;
  const tried = new Set<string>();
  while (isOurs()) {
    // More may have come in meanwhile.
    const action = queue.read().find((waiting) => !tried.has(syncActionId(waiting)));
    if (!action) return;
    const id = syncActionId(action);
    tried.add(id);
    // What fails stays for the next time; the others need not wait for it.
    const isDone = await carryOut(action).catch(() => false);
    if (isDone && isOurs()) queue.write(queue.read().filter((other) => syncActionId(other) !== id));
  }
}

let running: { epoch: number; work: Promise<void> } | null = null;

/** One at a time. Another account does not wait for the request of the last one. */
export function flushKoreanQueue(queue: Queue): Promise<void> {
  const { epoch, identity } = academyProgress;
  if (identity === null) return Promise.resolve();
  if (running?.epoch === epoch) return running.work;
  const work = flush(queue, epoch).finally(() => {
    if (running?.work === work) running = null;
  });
  running = { epoch, work };
  return work;
}
