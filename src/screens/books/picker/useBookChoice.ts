import { useGuestLogin } from '../../../auth/guestLogin';
import { haptics } from '../../../core/device/haptics';
import { defaultWordPracticeSource } from '../../../core/endpoints/activeBookApi';
import { useLearner } from '../../../core/learner';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { WordBook } from '../../../core/records/book';
import type { WordPracticeSource } from '../../../core/records/study';
import { isKoreanStarterBook } from '../../../guest/starterBook';
import { useSetActiveBook } from '../../../learning/books/useActiveBook';
import { clearPracticeSession } from '../../../learning/practice/practiceSession';
import { useSetWordPracticeSource, useWordPracticeSource } from '../../../learning/practice/useWrongPractice';

interface Options {
  /** What the calling page practises, when it knows that better than the server. */
  activeSource?: WordPracticeSource;
  onPracticeChanged?(source: WordPracticeSource): void;
  onClose(): void;
  setSettingsOpen(open: boolean): void;
}

/** Everything that the learner can choose to study. One change at a time; a guest is asked to sign in. */
export function useBookChoice({ activeSource, onPracticeChanged, onClose, setSettingsOpen }: Options) {
  const language = useLearningLanguage();
  const isGuest = useLearner(({ status }) => status === 'guest');
  const { presentGuestLogin } = useGuestLogin();
  const saved = useWordPracticeSource();
  const save = useSetWordPracticeSource();
  const select = useSetActiveBook();
  const isBusy = save.isPending || select.isPending;
  const source = activeSource ?? saved.data;
  const usesWrongBook = source?.source === 'wrong_answers';

  function practise(next: WordPracticeSource): void {
    // Words that wait for a game belong to what was studied before.
    clearPracticeSession();
    onPracticeChanged?.(next);
  }

  function selectBook(book: WordBook, currentId: string | undefined): void {
    if (isBusy) return;
    if (isGuest && !isKoreanStarterBook(book.id)) {
      presentGuestLogin();
      return;
    }
    if (book.id === currentId && !usesWrongBook) {
      onClose();
      return;
    }
    haptics.selection();
    select.mutate(book.id, { onSuccess: () => practise(defaultWordPracticeSource(language)) });
  }

  function saveSource(next: WordPracticeSource, onSaved: () => void): void {
    save.mutate(next, {
      onSuccess(reply) {
        if (reply.source === 'wrong_answers') practise(reply);
        onSaved();
      },
    });
  }

  /** Opens the settings of the wrong answers. */
  function openWrong(): void {
    if (isGuest) presentGuestLogin();
    if (isGuest || isBusy) return;
    save.reset();
    setSettingsOpen(true);
  }

  function selectWrong(): void {
    if (isGuest) presentGuestLogin();
    if (isGuest || isBusy) return;
    if (usesWrongBook) {
      onClose();
      return;
    }
    if (!saved.data || saved.isError) {
      openWrong();
      return;
    }
    saveSource({ ...saved.data, source: 'wrong_answers' }, () => {
      setSettingsOpen(false);
      onClose();
    });
  }

  function saveSettings(settings: WordPracticeSource): void {
    if (isBusy) return;
    const kind = saved.data?.source ?? 'active_book';
    saveSource({ ...settings, source: kind, languageCode: language }, () => setSettingsOpen(false));
  }

  return {
    isGuest,
    isBusy,
    saved,
    source,
    usesWrongBook,
    selectingId: select.isPending ? select.variables : undefined,
    isSaving: save.isPending,
    hasSaveFailed: save.isError,
    presentGuestLogin,
    selectBook,
    selectWrong,
    openWrong,
    saveSettings,
  };
}

export type BookChoice = ReturnType<typeof useBookChoice>;
