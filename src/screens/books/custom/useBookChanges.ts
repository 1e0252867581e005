import { useNavigation } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { unwrap } from '../../../core/api/apiClient';
import { customBooksApi } from '../../../core/endpoints/customBooksApi';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { made, wholeAnswerOf } from '../../../core/queries/answerOf';
import { useSend } from '../../../core/queries/useSend';
import { useUserId } from '../../../core/queries/useUserId';
import type { CustomBook } from '../../../core/records/customBook';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { clearCustomBookReview, prepareCustomBookReview } from '../../../learning/reviews/customBookReview';
import { toast } from '../../../ui/toasts';
import { refreshBook, refreshBookList } from './customBooks';

/** Hands the words of a book to the study page, and leads there. */
export function useStartReview(onLeave: () => void) {
  const { t } = useUiLocale();
  const userId = useUserId();
  const navigation = useNavigation();
  const { mutate, isPending, variables } = useMutation({
    mutationFn: (book: CustomBook) => prepareCustomBookReview(book),
    onSuccess(_review, { name }) {
      // Does not call back a learner who has gone to another page.
      if (!navigation.isFocused()) return clearCustomBookReview();
      toast.success(t('profile.cb.readyNamed', { name }));
      onLeave();
      navigation.navigate('Study', { screen: 'StudyHome' });
    },
    onError: (error) => toast.error(error.message || t('profile.reviewPrepFailed')),
  });
  return {
    /** The book whose words are being loaded, of which there may be thousands. */
    preparing: isPending ? variables.id : undefined,
    startReview(book: CustomBook) {
      if (userId && !isPending) mutate(book);
    },
  };
}

interface BookTexts {
  /** The id of a new book, the same at each press. */
  clientId: string;
  name: string;
  description: string;
}

/** Changes a book, or makes a new one. */
export function useSaveBook(bookId?: string) {
  const { t } = useUiLocale();
  const userId = useUserId();
  const languageCode = useLearningLanguage();
  return useSend({
    async mutationFn(texts: BookTexts) {
      const { name, description } = texts;
      // An empty description is sent too, to remove the old one.
      if (bookId) unwrap(await customBooksApi.updateCustomBook(bookId, { name, description }));
      else {
        const book = { ...texts, languageCode, bookType: 'custom' as const, userId };
        await wholeAnswerOf(made, customBooksApi.createCustomBook(book));
      }
    },
    onSuccess: () => toast.success(t(bookId ? 'profile.cb.infoSaved' : 'profile.cb.created')),
    onError: (error) =>
      toast.error(error.message || t(bookId ? 'profile.actionFailed' : 'profile.createFailed')),
    // Also after a failure: the book may be there, and only the answer was lost.
    onSettled: (_reply, _error, _texts, _before, { client }) =>
      bookId ? refreshBook(client, bookId) : refreshBookList(client),
  });
}

export function useDeleteBook(message: MessageKey = 'profile.cb.deleted', onDeleted?: () => void) {
  const { t } = useUiLocale();
  return useMutation({
    async mutationFn({ id }: CustomBook) {
      const reply = await customBooksApi.deleteCustomBook(id);
      // If only the answer was lost, the next try finds no such book.
      if (reply.code !== 404) unwrap(reply);
    },
    retry: 1,
    onSuccess() {
      toast.success(t(message));
      onDeleted?.();
    },
    onError: (error) => toast.error(error.message || t('profile.deleteFailedGeneric')),
    // As above: the book may be gone.
    onSettled: (_reply, _error, _book, _before, { client }) => refreshBookList(client),
  });
}
