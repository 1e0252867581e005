import { unwrap } from '../../core/api/apiClient';
import { activeBookApi } from '../../core/endpoints/activeBookApi';
import { vocabularyApi } from '../../core/endpoints/vocabularyApi';
import type { LanguageCode } from '../../core/language';
import type { ActiveBook, LegacyVocabularyBook } from '../../core/records/book';
import { type ApiEnvelope, isOutage } from '../../core/records/envelope';

const isSuccess = ({ code, success }: ApiEnvelope) => code === 200 || code === 201 || success === true;

function answerOf<T>(reply: ApiEnvelope<T>): T | null {
  if (isSuccess(reply)) return reply.data ?? null;
  // After an outage nobody knows whether there is a book, so this fails.
  return isOutage(reply) ? unwrap(reply) : null;
}

function normalizeLegacyBook(
  userId: string,
  languageCode: LanguageCode,
  record: LegacyVocabularyBook,
): ActiveBook | null {
  const courseId = record.courseId || record.id;
  if (!courseId) return null;
  return {
    userId,
    languageCode,
    bookType: 'system',
    bookId: courseId,
    bookInfo: {
      id: record.id || courseId,
      name: record.courseName || record.course || courseId,
      wordCount: record.total ?? 0,
      courseId,
      masteredCount: record.rememberCount ?? 0,
    },
    updatedAt: new Date().toISOString(),
  };
}

/**
 * The learner's active book, or the older vocabulary book that stands in for it. Null only when the server says that
 * there is neither. Without an answer it fails, and the last known book stays.
 */
export async function fetchActiveBookWithFallback(
  userId: string,
  languageCode: LanguageCode,
): Promise<ActiveBook | null> {
  const reply = await activeBookApi.getActiveBook(userId, languageCode).catch(() => null);
  const stored = reply && answerOf(reply);
  if (stored?.bookId) return stored;
  const legacy = answerOf(await vocabularyApi.getVocabularyBook(userId, languageCode, true));
  return legacy && normalizeLegacyBook(userId, languageCode, legacy);
}

/** The id under which study, plan, practice, radio and library know the book. */
export function getActiveLearningBookId(book: ActiveBook | null | undefined): string | undefined {
  if (!book?.bookId) return undefined;
  return (book.bookType === 'system' && book.bookInfo?.courseId) || book.bookId;
}

export const getActiveBookDisplayName = (book: ActiveBook | null | undefined): string | undefined =>
  book?.bookInfo?.name || book?.bookId;
