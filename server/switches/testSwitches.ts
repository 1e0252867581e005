import type { IncomingMessage, ServerResponse } from 'node:http';
import { createAccount } from '../accounts/accounts';
import { hashPassword } from '../accounts/passwords';
import { closeSessions, sessionsOf } from '../accounts/sessions';
import { moveClock } from '../clock';
import { offerRelease } from '../features/updates/releases';
import { unanswered } from '../gateway/ask';
import { readBody } from '../gateway/requestBody';
import { save } from '../records';
import { formerLearner } from '../study/formerLearners';
import { addDisturbance, clearDisturbances, type Disturbance } from './disturbances';
import { loggedRequests } from './requestLog';

// biome-ignore lint/suspicious/noExplicitAny: the orders of our own tests
type Order = any;
const HOUR = 3_600_000;

/**
 * A learner of one's own, so that flows that run side by side do not meet. They are through the first run, as nearly
 * every flow wants it.
 */
async function makeAccount({ nickname = '学习者', isNew = false, hasNoBook = false, ...more }: Order) {
  const password = 'study-today';
  const email = `learner-${crypto.randomUUID()}@norvaword.example`;
  const { id } = createAccount({ nickname, email, password: await hashPassword(password), ...more });
  if (!isNew) save(formerLearner(id, !hasNoBook));
  return { id, identifier: email, password };
}

/** What each one takes stands in server/README.md. */
const SWITCHES: Record<string, (order: Order, query: URLSearchParams) => unknown> = {
  'POST /test/account': makeAccount,
  'POST /test/clock': ({ user = '', days = 0, hours = 0 }) => moveClock(user, (days * 24 + hours) * HOUR),
  'POST /test/disturb': (order: Disturbance) => addDisturbance(order),
  'POST /test/calm': clearDisturbances,
  'POST /test/revoke': ({ user }) => closeSessions(...sessionsOf(user)),
  'POST /test/release': offerRelease,
  'GET /test/requests': (_, query) => loggedRequests(query.get('path'), query.get('user')),
  'GET /test/unanswered': () => [...unanswered],
};

export async function answerTest(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const { pathname, searchParams } = new URL(request.url ?? '', 'http://localhost');
  const turn = SWITCHES[`${request.method} ${pathname}`];
  const body = (await readBody(request, 100_000)).toString();
  const result = await turn?.(body ? JSON.parse(body) : {}, searchParams);
  response.writeHead(turn ? 200 : 404, { 'Content-Type': 'application/json' });
  response.end(JSON.stringify(result ?? {}));
}
