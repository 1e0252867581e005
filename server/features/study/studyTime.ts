import { randomUUID } from 'node:crypto';
import type { Call } from '../../call';
import { save } from '../../records';
import { studySessions, totalSeconds } from '../../study/studyTime';

/** A client tells every 50 seconds that its learner is still there. */
const PATIENCE = 3 * 60_000;

export function start({ learner, input, language, now }: Call) {
  const sessionId = randomUUID();
  const module = input.maybeShort('module') ?? '';
  save(studySessions(learner.id).put(sessionId, { language, module, startedAt: now, seenAt: now }));
  return { sessionId };
}

/** Counts the time since the last sign of life; false when the session is over. */
function touch({ learner, input, now }: Call, last?: { ended: true }): boolean {
  const sessions = studySessions(learner.id);
  const id = input.text('sessionId');
  const session = sessions.get(id);
  if (!session || session.ended || now - session.seenAt > PATIENCE) return false;
  save(sessions.put(id, { ...session, seenAt: Math.max(now, session.seenAt), ...last }));
  return true;
}

export const heartbeat = (call: Call) => ({ abandoned: !touch(call) });

export function end(call: Call): void {
  touch(call, { ended: true });
}

export const total = ({ learner, language }: Call) => ({ totalSeconds: totalSeconds(learner.id, language) });
