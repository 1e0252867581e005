import { createHash, randomBytes, randomUUID } from 'node:crypto';
import { collection, save } from '../records';
import { Refusal } from '../refusal';
import { createAccessToken, readAccessToken, sealText } from './accessToken';
import { type Account, accountById } from './accounts';

/** What a client says about the installation that it runs in. */
export interface Device {
  id?: string;
  name?: string;
  platform?: string;
  model?: string;
  hardwareModel?: string;
  osVersion?: string;
  appVariant?: string;
  appVersion?: string;
}

/** One account signed in on one device, in one edition. */
export interface Session {
  id: string;
  userId: string;
  device: Device;
  authorizedAt: string;
  lastSeenAt: string;
  /** The hash of the refresh token that is good now. */
  refresh: string;
  /** The last exchange, so that a client that never saw the answer may ask again. */
  exchange?: { refresh: string; requestId: string; at: number };
}

interface TokenPair {
  token: string;
  refreshToken: string;
}

/** The client renews a token five minutes before its end. */
const TOKEN_LIFE = 30 * 60_000;
const SEEN_EVERY = 60_000;

const sessions = collection<Session>('sessions');

const hash = (text: string) => createHash('sha256').update(text).digest('hex');

const sessionRevoked = () =>
  new Refusal(
    401,
    { zh: '登录已失效，请重新登录', en: 'You have been signed out. Please sign in again.' },
    'SESSION_REVOKED',
  );

const tokenPair = (session: Session, refreshToken: string, at: number): TokenPair => ({
  token: createAccessToken({ sid: session.id, exp: Math.floor((at + TOKEN_LIFE) / 1000) }),
  refreshToken,
});

const isSamePlace = (session: Session, userId: string, { id, appVariant }: Device) =>
  session.userId === userId && !!id && session.device.id === id && session.device.appVariant === appVariant;

/** Signing in again on the same device takes the place of its old session. */
export function openSession(account: Account, device: Device): TokenPair {
  const id = randomUUID();
  const refreshToken = `${id}.${randomBytes(32).toString('base64url')}`;
  const now = new Date().toISOString();
  const session: Session = {
    id,
    userId: account.id,
    device,
    authorizedAt: now,
    lastSeenAt: now,
    refresh: hash(refreshToken),
  };
  const replaced = sessions.all().filter(([, old]) => isSamePlace(old, account.id, device));
  save(...replaced.map(([old]) => sessions.drop(old)), sessions.put(id, session));
  return tokenPair(session, refreshToken, Date.now());
}

/**
 * The next refresh token follows from the old one and the request's id: the same request, sent again because its
 * answer was lost, gets the same pair, and no token has to be stored in the clear.
 */
export function exchangeTokens(refreshToken: string, requestId: string): TokenPair {
  const session = sessions.get(refreshToken.split('.', 1)[0] ?? '');
  if (!session) throw sessionRevoked();
  const given = hash(refreshToken);
  const next = `${session.id}.${sealText(`${refreshToken}|${requestId}`)}`;
  const { exchange } = session;
  if (exchange?.refresh === given && exchange.requestId === requestId) {
    return tokenPair(session, next, exchange.at);
  }
  if (session.refresh !== given)
    throw new Refusal(
      401,
      { zh: '登录凭证已被使用，请重新登录', en: 'You have been signed out. Please sign in again.' },
      'REFRESH_REUSED',
    );
  const at = Date.now();
  save(
    sessions.put(session.id, {
      ...session,
      refresh: hash(next),
      exchange: { refresh: given, requestId, at },
    }),
  );
  return tokenPair(session, next, at);
}

/** Who sends a request, by its access token. */
export function authenticate(token: string): { account: Account; session: Session } {
  const claims = readAccessToken(token);
  if (!claims)
    throw new Refusal(
      401,
      { zh: '登录凭证无效，请重新登录', en: 'You have been signed out. Please sign in again.' },
      'TOKEN_INVALID',
    );
  const session = sessions.get(claims.sid);
  const account = session && accountById(session.userId);
  if (!account) throw sessionRevoked();
  if (claims.exp * 1000 <= Date.now())
    throw new Refusal(401, { zh: '登录已过期', en: 'Your sign-in has expired' }, 'TOKEN_EXPIRED');
  return { account, session: touch(session) };
}

/** Whose token this is, alive or not. */
export function senderOf(authorization = ''): string | undefined {
  const claims = readAccessToken(authorization.replace(/^Bearer /, ''));
  return claims && sessions.get(claims.sid)?.userId;
}

function touch(session: Session): Session {
  if (Date.now() - Date.parse(session.lastSeenAt) < SEEN_EVERY) return session;
  const seen = { ...session, lastSeenAt: new Date().toISOString() };
  save(sessions.put(session.id, seen));
  return seen;
}

export const sessionsOf = (userId: string): Session[] =>
  sessions.values().filter((session) => session.userId === userId);

export const closeSessions = (...closed: Session[]): void =>
  save(...closed.map(({ id }) => sessions.drop(id)));

/**
 * Signing out brings the refresh token instead of a sign-in. Who never saw the answer to the last exchange still has the
 * token before it.
 */
export function closeSessionOf(refreshToken: string): void {
  const session = sessions.get(refreshToken.split('.', 1)[0] ?? '');
  const given = hash(refreshToken);
  if (session?.refresh === given || session?.exchange?.refresh === given) closeSessions(session);
}
