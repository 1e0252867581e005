import type { ApiEnvelope } from '../records/envelope';

interface CacheEntry<T> {
  get(): T | null;
  set(value: T): void;
}

interface Read<T> {
  entry: CacheEntry<T>;
  /** Ask the server even when the device knows an answer. */
  force: boolean;
  send(): Promise<ApiEnvelope<T>>;
  succeeded(reply: ApiEnvelope<T>): boolean;
}

/** A read that the device may answer from the learner's cache; a successful reply renews the entry. */
export async function cachedRead<T>({ entry, force, send, succeeded }: Read<T>): Promise<ApiEnvelope<T>> {
  const known = force ? null : entry.get();
  if (known !== null) return { code: 200, success: true, data: known, message: 'success' };
  const reply = await send();
  if (succeeded(reply) && reply.data) entry.set(reply.data);
  return reply;
}
