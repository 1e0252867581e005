import type { UiLocale } from '../../core/language';
import { type ApiEnvelope, readableMessage } from '../../core/records/envelope';

/**
 * A request that cannot even be sent fails outright: offline, the session cannot be renewed for it. The learner is told
 * all the same.
 */
export const answerTo = <T>(request: Promise<ApiEnvelope<T>>): Promise<ApiEnvelope<T>> =>
  request.catch(({ message }: Error) => ({ code: 500, message, data: null }));

/** What the server says about a failure, for learners who read Chinese: it speaks nothing else. */
export const serverText = (reply: ApiEnvelope, locale: UiLocale): string =>
  locale === 'zh-CN' ? readableMessage(reply) : '';
