import { CLIENT_VERSION_FALLBACK } from '../../../core/api/apiConfig';
import { mobileApiClient } from '../../../core/api/mobileApiClient';
import { getAppConfig } from '../../../core/edition';
import type { MessageKey } from '../../../i18n/messages';
import { deviceConstants } from '../../../platform/deviceConstants';

export const FEEDBACK_TYPES = [
  ['bug', 'profile.feedbackBug'],
  ['feature', 'profile.feedbackFeature'],
  ['content', 'profile.feedbackContentType'],
  ['ui', 'profile.feedbackUi'],
  ['other', 'profile.feedbackOther'],
] as const satisfies [string, MessageKey][];

export type FeedbackType = (typeof FEEDBACK_TYPES)[number][0];

export const SHORTEST_FEEDBACK = 10;

/** The same id marks the same message, in case the first answer was lost. */
export const sendFeedback = (clientId: string, type: FeedbackType, message: string, contact: string) =>
  mobileApiClient.post('/api/feedback/submit', {
    clientId,
    type,
    content: message.trim(),
    contact: contact.trim() || undefined,
    deviceInfo: {
      platform: 'android',
      variant: getAppConfig().variant,
      appVersion: CLIENT_VERSION_FALLBACK,
      system: `android ${deviceConstants().apiLevel}`,
    },
  });
