import { senderOf } from '../accounts/sessions';
import type { Question } from '../gateway/question';
import { TEST_MODE } from '../testMode';

interface LoggedRequest {
  at: string;
  method: string;
  path: string;
  user?: string;
  /** The opened request, passwords and all: it exists in a test run's memory only. */
  members: Record<string, unknown>;
  headers: Question['headers'];
  code: number;
}

const KEPT = 2000;
const log: LoggedRequest[] = [];

export function logRequest({ method, path, members, headers }: Question, code: number): void {
  if (!TEST_MODE) return;
  const user = senderOf(headers.authorization);
  log.push({ at: new Date().toISOString(), method, path, user, members, headers, code });
  if (log.length > KEPT) log.shift();
}

/** Everything when nothing is asked for. */
export const loggedRequests = (path: string | null, user: string | null): LoggedRequest[] =>
  log.filter((one) => (!path || one.path === path) && (!user || one.user === user));
