import type { AppVariant } from '../../core/edition';

/** Hello in the language that the edition teaches. */
export const CONSENT_GREETINGS: Record<AppVariant, string> = {
  japanese: 'こんにちは。',
  english: 'Hello.',
  korean: '안녕하세요.',
  thai: 'สวัสดี.',
  spanish: '¡Hola!',
  french: 'Bonjour.',
  german: 'Hallo.',
  russian: 'Здравствуйте.',
  vietnamese: 'Xin chào.',
  cantonese: '你好。',
};
