import type { UiLocale } from '../../core/language';
import { type ApiEnvelope, readableMessage } from '../../core/records/envelope';
import type { MessageKey } from '../../i18n/messages';

/**
 * Turns a request that could not be sent into an answer with its message, so that the learner is told. Offline this
 * happens when the session cannot be renewed.
 */
export const answerTo = <T>(request: Promise<ApiEnvelope<T>>): Promise<ApiEnvelope<T>> =>
  request.catch(({ message }: Error) => ({ code: 0, message, data: null }));

/** The server's own message about a failure. It is always in Simplified Chinese, so others do not see it. */
export const serverText = (reply: ApiEnvelope, locale: UiLocale): string =>
  locale === 'zh-CN' ? readableMessage(reply) : '';

/** Refusals that another try will not change, so every learner has to read the reason. */
const REASONS: Record<string, MessageKey> = {
  WRONG_PASSWORD: 'profile.wrongPassword',
  EMAIL_IN_USE: 'profile.emailInUse',
  TOO_MANY_PASSWORDS: 'profile.tooManyPasswords',
  INVALID_EMAIL: 'profile.emailInvalid',
  INVALID_NICKNAME: 'profile.nameInvalid',
};

export const reasonFor = ({ errorCode = '' }: ApiEnvelope): MessageKey | undefined => REASONS[errorCode];
