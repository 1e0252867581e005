import { mobileApiClient } from '../api/mobileApiClient';

const SESSION = '/api/me/study-session';

/** The session's id, or null when the server has started none. */
export async function startStudyTime(module: string, languageCode: string): Promise<string | null> {
  const reply = await mobileApiClient.post<{ sessionId?: string }>(`${SESSION}/start`, {
    module,
    languageCode,
  });
  return (reply.success && reply.data?.sessionId) || null;
}

/** False: the session is gone, and a new one must be started. */
export async function heartbeatStudyTime(sessionId: string): Promise<boolean> {
  const reply = await mobileApiClient.post<{ abandoned?: boolean }>(`${SESSION}/heartbeat`, { sessionId });
  return reply.success === true && !reply.data?.abandoned;
}

export async function endStudyTime(sessionId: string): Promise<void> {
  await mobileApiClient.post(`${SESSION}/end`, { sessionId });
}

export async function totalStudyTime(languageCode: string): Promise<number> {
  const reply = await mobileApiClient.get<{ totalSeconds?: number }>(
    `${SESSION}/total?languageCode=${encodeURIComponent(languageCode)}`,
  );
  if (!reply.success) throw new Error(reply.message);
  return reply.data?.totalSeconds ?? 0;
}
