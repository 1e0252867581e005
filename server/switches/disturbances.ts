import type { ApiEnvelope } from '../../src/core/records/envelope';
import { senderOf } from '../accounts/sessions';
import type { Question } from '../gateway/question';

/** What befalls the next requests of a path. */
export interface Disturbance {
  path: string;
  /** Only the requests of this learner. */
  user?: string;
  /** How many requests it befalls; one when missing. */
  times?: number;
  /** Milliseconds until the server turns to the request. */
  delay?: number;
  /** The answer that is given instead. */
  refuse?: { code: number; message?: string; errorCode?: string };
  /** The request is carried out, and the connection then breaks. */
  drop?: boolean;
}

let waiting: Disturbance[] = [];

export const addDisturbance = (disturbance: Disturbance): void => void waiting.push(disturbance);
export const clearDisturbances = (): void => {
  waiting = [];
};

/** Lets what was ordered for this request happen to it; answers what the gateway still has to do. */
export async function disturb({
  path,
  headers,
}: Question): Promise<{ instead?: ApiEnvelope; drop?: boolean }> {
  if (waiting.length === 0) return {};
  const sender = senderOf(headers.authorization);
  const found = waiting.find((one) => one.path === path && (!one.user || one.user === sender));
  if (!found) return {};
  const { times = 1, delay, refuse, drop } = found;
  waiting = waiting.flatMap((one) => {
    if (one !== found) return [one];
    return times > 1 ? [{ ...one, times: times - 1 }] : [];
  });
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  const instead = refuse && { success: false, data: null, message: '测试：服务器拒绝了请求', ...refuse };
  return { instead, drop };
}
