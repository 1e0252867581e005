import type { UiLocale } from '../../core/language';
import { type ApiEnvelope, readableMessage } from '../../core/records/envelope';
import type { MessageKey } from '../../i18n/messages';

/**
 * A request that cannot even be sent fails outright: offline, the session cannot be renewed for it. The learner is told
 * all the same.
 */
export const answerTo = <T>(request: Promise<ApiEnvelope<T>>): Promise<ApiEnvelope<T>> =>
  request.catch(({ message }: Error) => ({ code: 0, message, data: null }));

/** What the server says about a failure, for learners who read Chinese: it speaks nothing else. */
export const serverText = (reply: ApiEnvelope, locale: UiLocale): string =>
  locale === 'zh-CN' ? readableMessage(reply) : '';

/** Refusals that no further try will change: all learners have to know the reason. */
const REASONS: Record<string, MessageKey> = {
  WRONG_PASSWORD: 'profile.wrongPassword',
  EMAIL_IN_USE: 'profile.emailInUse',
  TOO_MANY_PASSWORDS: 'profile.tooManyPasswords',
  INVALID_EMAIL: 'profile.emailInvalid',
  INVALID_NICKNAME: 'profile.nameInvalid',
};

export const reasonFor = ({ errorCode = '' }: ApiEnvelope): MessageKey | undefined => REASONS[errorCode];
