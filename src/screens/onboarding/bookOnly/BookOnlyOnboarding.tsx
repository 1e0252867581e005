import { useState } from 'react';
import { useAuth } from '../../../auth/useAuth';
import { useLearner } from '../../../core/learner';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useSetActiveBook } from '../../../learning/books/useActiveBook';
import { useUpdateWordsSettings } from '../../../learning/settings/useWordsSettings';
import { appAlert } from '../../../ui/alerts';
import { useBackKey } from '../../../ui/layers/useBackKey';
import { refusalOf } from '../flow/generate';
import { persistLanding, tellGoalNotSaved } from '../flow/persistLanding';
import { sameLearner } from '../flow/sameLearner';
import { deferBookSelection } from '../onboardingDone';
import { BookSelectScreen } from './BookSelectScreen';
import { DailyGoalScreen } from './DailyGoalScreen';

const PAGES = 2;

/** Two pages for a learner who knows the app and has no book here. */
export function BookOnlyOnboarding({ onComplete }: { onComplete: () => void }) {
  const { t } = useUiLocale();
  const { logout } = useAuth();
  const { mutateAsync: saveBook } = useSetActiveBook();
  const { mutateAsync: saveSettings } = useUpdateWordsSettings();
  const [page, setPage] = useState<'book' | 'goal'>('book');
  const [bookId, setBookId] = useState<string>();
  const [busy, setBusy] = useState(false);
  const [saveError, setSaveError] = useState<string>();

  // Not while the goal is being saved: the learner then leaves the flow, and another book would be chosen for nothing.
  const backToBooks = () => {
    if (!busy) setPage('book');
  };
  useBackKey(() => {
    if (page === 'goal') backToBooks();
    return page === 'goal';
  });

  async function saveBookAndAdvance(): Promise<void> {
    if (!bookId) return setPage('goal');
    if (busy) return;
    setBusy(true);
    setSaveError(undefined);
    const refusal = await refusalOf(saveBook(bookId));
    setBusy(false);
    setSaveError(refusal);
    if (!refusal) setPage('goal');
  }

  async function finish(): Promise<void> {
    const isSame = sameLearner();
    setBusy(true);
    const isGoalSaved = await persistLanding((dailyNewWords) => saveSettings({ dailyNewWords }));
    if (!isSame()) return;
    if (!bookId) deferBookSelection(useLearner.getState().user?.id);
    onComplete();
    if (!isGoalSaved) tellGoalNotSaved();
  }

  const askToLogOut = () =>
    appAlert(t('onboarding.logoutTitle'), t('onboarding.logoutBody'), [
      { text: t('onboarding.logoutStay'), style: 'cancel' },
      { text: t('onboarding.logoutConfirm'), style: 'destructive', onPress: () => void logout() },
    ]);

  if (page === 'goal') {
    return (
      <DailyGoalScreen
        step={1}
        total={PAGES}
        busy={busy}
        onNext={() => void finish()}
        onBack={backToBooks}
        onLogout={askToLogOut}
      />
    );
  }
  return (
    <BookSelectScreen
      step={0}
      total={PAGES}
      selectedBookId={bookId}
      onSelectBook={setBookId}
      onNext={() => void saveBookAndAdvance()}
      onLogout={askToLogOut}
      saving={busy}
      saveError={saveError}
    />
  );
}
