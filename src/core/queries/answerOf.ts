import { unwrap } from '../api/apiClient';
import type { ApiEnvelope } from '../records/envelope';

/** The server may say null for what it leaves out, a list without entries for one; the records know only “missing”. */
function withoutNulls<T>(value: T): T {
  if (Array.isArray(value)) return value.map(withoutNulls) as T;
  if (typeof value !== 'object' || value === null) return value;
  const present = Object.entries(value).filter(([, member]) => member !== null);
  return Object.fromEntries(present.map(([name, member]) => [name, withoutNulls(member)])) as T;
}

/** What the server says, or an error with its message. */
export const answerOf = async <T>(reply: Promise<ApiEnvelope<T>>): Promise<T> =>
  withoutNulls(unwrap(await reply));
