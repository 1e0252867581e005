import { createAccount } from '../../server/accounts/accounts';
import { hashPassword } from '../../server/accounts/passwords';
import { save } from '../../server/records';
import { formerLearner } from '../../server/study/formerLearners';
import { APP_CONFIGS } from '../../src/core/edition';

export const EDITIONS = Object.values(APP_CONFIGS);

/** Flows run side by side, so each has a learner of its own. A new one still has the first run before them. */
export async function createLearner(isNew: boolean): Promise<{ identifier: string; password: string }> {
  const email = `phone-${crypto.randomUUID()}@norvaword.example`;
  const password = 'study-today';
  const { id } = createAccount({ nickname: '学习者', email, password: await hashPassword(password) });
  if (!isNew) save(formerLearner(id, true));
  return { identifier: email, password };
}
