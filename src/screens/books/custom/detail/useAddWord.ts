import { customBooksApi } from '../../../../core/endpoints/customBooksApi';
import { made, wholeAnswerOf } from '../../../../core/queries/answerOf';
import { useSend } from '../../../../core/queries/useSend';
import { useUserId } from '../../../../core/queries/useUserId';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { toast } from '../../../../ui/toasts';
import { refreshBook } from '../customBooks';

interface WrittenWord {
  /** The same at each press, so that a second press makes no second word. */
  clientId: string;
  word: string;
  reading?: string;
  translation: string;
}

export function useAddWord(bookId: string) {
  const { t } = useUiLocale();
  const userId = useUserId();
  return useSend({
    mutationFn: (word: WrittenWord) =>
      wholeAnswerOf(made, customBooksApi.addWord({ ...word, bookId, userId })),
    onSuccess: () => toast.success(t('profile.addOk')),
    onError: (error) => toast.error(error.message || t('profile.addFailed')),
    // Also after a failure: the word may be there, and only the answer was lost.
    onSettled: (_word, _error, _written, _before, { client }) => refreshBook(client, bookId),
  });
}
