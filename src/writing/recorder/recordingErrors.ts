import * as v from 'valibot';
import type { ApiEnvelope } from '../../core/records/envelope';

/** What can be said of a recording that went wrong. */
const ERROR_KEYS = [
  'recording.permission',
  'recording.unsupported',
  'recording.tooShort',
  'recording.startError',
  'recording.stopError',
  'recording.saveError',
  'recording.loadError',
  'recording.operationError',
  'recording.fullError',
  'recording.notFoundError',
  'recording.invalidError',
  'recording.authError',
  'recording.networkError',
] as const;

export type RecordingErrorKey = (typeof ERROR_KEYS)[number];

/** The text for a refused reply or a thrown error. One that carries a text of its own keeps it. */
export function recordingErrorKey(
  failure: unknown,
  fallback: RecordingErrorKey = 'recording.operationError',
): RecordingErrorKey {
  const { message, errorCode, code } = (failure ?? {}) as Record<string, unknown>;
  const text = typeof message === 'string' ? message : '';
  const own = ERROR_KEYS.find((key) => key === text);
  if (own) return own;
  if (errorCode === 'WORD_RECORDING_FULL' || text.includes('录音已满')) return 'recording.fullError';
  if (code === 401) return 'recording.authError';
  if (code === 404 || text.includes('录音不存在')) return 'recording.notFoundError';
  if (text.includes('录音无效')) return 'recording.invalidError';
  // Matches the client's own network errors in each of its languages.
  if (/network|timeout|connection|网络|網路|超时/i.test(text)) return 'recording.networkError';
  return fallback;
}

/** The data of a reply. A refusal, and a reply without what is needed of it, is an error that carries the text to show. */
export function answered<T>(
  reply: ApiEnvelope,
  shape: v.GenericSchema<unknown, T>,
  fallback?: RecordingErrorKey,
): T {
  if (reply.code < 200 || reply.code > 299) throw new Error(recordingErrorKey(reply, fallback));
  const { success, output } = v.safeParse(shape, reply.data);
  if (!success) throw new Error(recordingErrorKey({ message: reply.message }, fallback));
  return output;
}
