import { useMutation, useQueryClient } from '@tanstack/react-query';
import { unwrap } from '../../../../core/api/apiClient';
import { customBooksApi } from '../../../../core/endpoints/customBooksApi';
import { useUserId } from '../../../../core/queries/useUserId';
import type { CustomBook, CustomBookWord } from '../../../../core/records/customBook';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { markStudyMasteryChanged } from '../../../../learning/settings/studyPreferences';
import { appAlert } from '../../../../ui/alerts';
import { toast } from '../../../../ui/toasts';
import { isReviewBook } from '../bookRules';
import { refreshBook } from '../customBooks';

/** Takes words out of a book, after a question: one from its row, or all that were selected. */
export function useWordDeletion(book: CustomBook, onSelectionDeleted: () => void) {
  const { t } = useUiLocale();
  const userId = useUserId();
  const queries = useQueryClient();
  const marksMastered = isReviewBook(book);

  function finish(words: CustomBookWord[], message: 'profile.deleteOk' | 'profile.bulkDeleteOk'): void {
    if (marksMastered) {
      // Today's run must not ask for these words any more.
      for (const { id, systemWordId } of words) markStudyMasteryChanged(userId, systemWordId ?? id, true);
    }
    toast.success(t(message));
  }

  // Also after a failure: the words may be gone, and only the answer was lost.
  const refresh = () => refreshBook(queries, book.id);

  const one = useMutation({
    mutationFn: async ({ id }: CustomBookWord) => unwrap(await customBooksApi.deleteWord(book.id, id)),
    onSuccess: (_reply, word) => finish([word], 'profile.deleteOk'),
    onError: (error) => toast.error(error.message || t('profile.deleteFailedGeneric')),
    onSettled: refresh,
  });
  const several = useMutation({
    mutationFn: async (words: CustomBookWord[]) =>
      unwrap(
        await customBooksApi.deleteWords(
          book.id,
          words.map(({ id }) => id),
        ),
      ),
    onSuccess(_reply, words) {
      finish(words, 'profile.bulkDeleteOk');
      onSelectionDeleted();
    },
    onError: (error) => toast.error(error.message || t('profile.bulkDeleteFailed')),
    onSettled: refresh,
  });

  function ask(message: string, onConfirm: () => void): void {
    const title = marksMastered ? 'profile.wb.markMastered' : 'profile.cb.deleteWordQ';
    appAlert(t(title), marksMastered ? t('profile.removeFromWrong') : message, [
      { text: t('common.cancel'), style: 'cancel' },
      {
        text: t(marksMastered ? 'profile.wb.markMastered' : 'common.delete'),
        style: 'destructive',
        onPress: onConfirm,
      },
    ]);
  }

  return {
    isDeletingSeveral: several.isPending,
    askToDelete: (word: CustomBookWord) =>
      ask(`${word.word}\n${t('profile.cannotRestore')}`, () => one.mutate(word)),
    requestDeleteSelected: (words: CustomBookWord[]) =>
      ask(t('profile.bulkDeleteBody', { count: words.length }), () => several.mutate(words)),
  };
}
