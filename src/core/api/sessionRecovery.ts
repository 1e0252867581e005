import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import type { AuthUser } from '../learner';
import type { ApiEnvelope } from '../records/envelope';
import { secureStorage } from '../storage/secureStorage';
import { encodeText } from './bytes';
import { runAll } from './runAll';

/** Under this name the credential store holds the token that a session lives on. */
export const REFRESH_TOKEN = 'refresh_token';

const SNAPSHOT = 'auth-user-snapshot:v1';
const ATTEMPT = 'auth-refresh-attempt:v1';
const LONGEST_AGE = 30 * 24 * 60 * 60 * 1000;

interface Snapshot {
  tokenHash: string;
  user: AuthUser;
  verifiedAt: number;
}

interface RefreshAttempt {
  tokenHash: string;
  id: string;
}

type SecureStore = typeof secureStorage;

/** An entry that cannot be removed is emptied, so that it is useless; the failure is still reported. */
export async function forgetSecret(store: SecureStore, service: string): Promise<void> {
  try {
    await store.removeItem(service);
  } catch (error) {
    await store.setItem(service, '').catch(() => {});
    throw error;
  }
}

/**
 * The last learner whom the server has verified, and the refresh that is not finished yet. Both are bound to the
 * refresh token by its hash, so that neither can serve another session.
 */
export class SessionRecoveryStore {
  constructor(
    private readonly store: SecureStore,
    private readonly hash: (text: string) => string,
    private readonly now = () => Date.now(),
  ) {}

  async snapshot(refreshToken: string): Promise<Snapshot | null> {
    const held = await this.read<Snapshot>(SNAPSHOT);
    if (typeof held?.verifiedAt !== 'number') return null;
    const age = this.now() - held.verifiedAt;
    const isValid =
      held.tokenHash === this.hash(refreshToken) &&
      typeof held.user?.id === 'string' &&
      held.user.id.trim() !== '' &&
      age >= 0 &&
      age <= LONGEST_AGE;
    return isValid ? held : null;
  }

  async user(refreshToken: string): Promise<AuthUser | null> {
    return (await this.snapshot(refreshToken))?.user ?? null;
  }

  async saveVerifiedUser(refreshToken: string, user: AuthUser): Promise<void> {
    if (!user.id) return;
    await this.write(SNAPSHOT, { tokenHash: this.hash(refreshToken), user, verifiedAt: this.now() });
  }

  /** Ties the verified learner to the session's new token, without a new verification. */
  async rotate(oldToken: string, newToken: string): Promise<void> {
    const held = await this.snapshot(oldToken);
    if (held) await this.write(SNAPSHOT, { ...held, tokenHash: this.hash(newToken) });
  }

  /** The id to send with a refresh: that of the unfinished one, so that the server can answer it a second time. */
  async refreshAttempt(refreshToken: string, makeId: () => string): Promise<string> {
    const tokenHash = this.hash(refreshToken);
    const held = await this.read<RefreshAttempt>(ATTEMPT);
    if (held?.tokenHash === tokenHash && held.id) return held.id;
    const id = makeId();
    await this.write(ATTEMPT, { tokenHash, id });
    return id;
  }

  clearAttempt(): Promise<void> {
    return forgetSecret(this.store, ATTEMPT);
  }

  clear(): Promise<void> {
    return runAll(
      () => forgetSecret(this.store, SNAPSHOT),
      () => this.clearAttempt(),
    );
  }

  private async read<T>(service: string): Promise<T | null> {
    const text = await this.store.getItem(service);
    try {
      return text ? (JSON.parse(text) as T | null) : null;
    } catch {
      return null;
    }
  }

  private write(service: string, record: Snapshot | RefreshAttempt): Promise<void> {
    return this.store.setItem(service, JSON.stringify(record));
  }
}

export const authSession = new SessionRecoveryStore(secureStorage, (text) =>
  bytesToHex(sha256(encodeText(text))),
);

const REJECTIONS = new Set([
  'REFRESH_REUSED',
  'SESSION_REVOKED',
  'TOKEN_INVALID',
  'DEVICE_NOT_FOUND',
  'DEVICE_REPLACEMENT_PROOF_MISMATCH',
]);

/** Whether the server has ended the session. A refusal, an outage or a lost connection has not. */
export const isSessionRejected = ({ code, errorCode }: ApiEnvelope): boolean =>
  code === 401 || REJECTIONS.has(errorCode ?? '');
