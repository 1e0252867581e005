import { createAccount } from '../../server/accounts/accounts';
import { hashPassword } from '../../server/accounts/passwords';
import { APP_CONFIGS } from '../../src/core/edition';

export const EDITIONS = Object.values(APP_CONFIGS);

/** Flows run side by side, so each has a learner of its own. */
export async function newLearner(): Promise<{ identifier: string; password: string }> {
  const email = `phone-${crypto.randomUUID()}@norvaword.example`;
  const password = 'study-today';
  createAccount({ nickname: '学习者', email, password: await hashPassword(password) });
  return { identifier: email, password };
}
