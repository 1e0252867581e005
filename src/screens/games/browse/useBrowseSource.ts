import { useLearner } from '../../../core/learner';
import { useUserId } from '../../../core/queries/useUserId';
import { getActiveBookDisplayName, getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useActiveBook } from '../../../learning/books/useActiveBook';
import { useWordPracticeSource } from '../../../learning/practice/useWrongPractice';

/** The words to browse: those of the active book, the missed ones, or the built-in ones for guests. */
export function useBrowseSource() {
  const isGuest = useLearner(({ status }) => status === 'guest');
  const userId = useUserId();
  const book = useActiveBook();
  const practice = useWordPracticeSource();
  return {
    isGuest,
    userId,
    practice,
    /** No words are asked for until it is known what is studied now. */
    isWaiting: !isGuest && (practice.isFetching || !practice.isSuccess),
    isMissedWords: practice.data?.source === 'wrong_answers',
    book,
    bookId: getActiveLearningBookId(book.data),
    bookType: book.data?.bookType ?? 'system',
    bookName: getActiveBookDisplayName(book.data),
  };
}

export type BrowseSource = ReturnType<typeof useBrowseSource>;
