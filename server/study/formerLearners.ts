import type { LanguageCode } from '../../src/core/language';
import { SAMPLE_ACCOUNT } from '../accounts/sampleAccount';
import { type Change, collection } from '../records';
import { learnerWords } from './learnerWords';

interface Former {
  hasBook: boolean;
}

const formers = collection<Former>('former-learners');

/** For tests: somebody who is through the first run in every language without having learned a word. */
export const formerLearner = (userId: string, hasBook: boolean): Change => formers.put(userId, { hasBook });

/** Whoever learned before there was a first run never sees it. */
export const wasHereBefore = (userId: string, language: LanguageCode): boolean =>
  userId === SAMPLE_ACCOUNT.id ||
  formers.get(userId) !== undefined ||
  learnerWords(userId, language).all().length > 0;

/** They studied the first book of their language, and go on with it until they choose another. */
export const studiesFirstBook = (userId: string, language: LanguageCode): boolean =>
  wasHereBefore(userId, language) && formers.get(userId)?.hasBook !== false;
