import type { MessageKey } from '../../i18n/messages';

export const MIN_PASSWORD = 6;

const POINTS: ((password: string) => boolean)[] = [
  (password) => password.length >= MIN_PASSWORD,
  (password) => password.length >= 10,
  (password) => /[a-z]/.test(password) && /[A-Z]/.test(password),
  (password) => /\d/.test(password),
  (password) => /[^a-z\d]/i.test(password),
];

interface PasswordStrength {
  label: MessageKey;
  /** The filled part of the bar; something always shows. */
  percent: number;
  color: 'red' | 'amber' | 'olive';
}

export function passwordStrength(password: string): PasswordStrength {
  const score = POINTS.filter((isEarned) => isEarned(password)).length;
  const label = score <= 1 ? 'weak' : score <= 3 ? 'medium' : 'strong';
  return {
    label: `auth.password.${label}`,
    percent: Math.max(12, score * 20),
    color: score < 2 ? 'red' : score < 4 ? 'amber' : 'olive',
  };
}
