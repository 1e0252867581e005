import { serverNow } from '../time/serverTime';
import { decodeText, fromBase64 } from './bytes';

/** A token is renewed this long before its end, so that it cannot run out on the way. */
const MARGIN = 5 * 60 * 1000;

/** Whether it is time for a new one. A token that cannot be read counts as expired. */
export function isExpired(token: string): boolean {
  const parts = token.split('.');
  if (parts.length !== 3) return true;
  try {
    const payload = fromBase64((parts[1] ?? '').replace(/-/g, '+').replace(/_/g, '/'));
    const { exp } = JSON.parse(decodeText(payload)) as { exp?: number };
    return !exp || serverNow() >= exp * 1000 - MARGIN;
  } catch {
    return true;
  }
}

/** Names each attempt to refresh, so that the server answers its repetition with the same tokens. */
export function refreshNames(sender: string): () => string {
  let attempts = 0;
  return () => {
    attempts = (attempts + 1) % 1_000_000;
    return `${sender}-refresh-${Date.now().toString(36)}-${attempts.toString(36).padStart(4, '0')}`;
  };
}

export const nextRefreshRequestID = refreshNames('rn');
