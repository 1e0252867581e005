import { createAccount } from '../../server/accounts/accounts';
import { hashPassword } from '../../server/accounts/passwords';
import { booksOf } from '../../server/content/books';
import { save } from '../../server/records';
import { formerLearner } from '../../server/study/formerLearners';
import { recordGame } from '../../server/study/gameRounds';
import { APP_CONFIGS } from '../../src/core/edition';
import type { LanguageCode } from '../../src/core/language';

export const EDITIONS = Object.values(APP_CONFIGS);

/** The first words of the language go wrong in a game. */
function missWords(userId: string, language: LanguageCode, count: number): void {
  const ids = booksOf(language).flatMap(({ words }) => [...words.keys()]);
  const results = ids.slice(0, count).map((wordId) => ({ wordId, isCorrect: false }));
  recordGame({ userId, language, module: 'typing', results, now: Date.now() });
}

/** Flows run side by side, so each has a learner of its own. A new one still has the first run before them. */
export async function createLearner(
  language: LanguageCode,
  { isNew = false, missed = 0 },
): Promise<{ identifier: string; password: string }> {
  const email = `phone-${crypto.randomUUID()}@norvaword.example`;
  const password = 'study-today';
  const { id } = createAccount({ nickname: '学习者', email, password: await hashPassword(password) });
  if (!isNew) save(formerLearner(id, true));
  if (missed > 0) missWords(id, language, missed);
  return { identifier: email, password };
}
