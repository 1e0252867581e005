import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BookChoiceList } from '../books/BookChoiceList';
import { useBookChoice } from '../books/useBookChoice';
import { OnboardingScaffold } from './OnboardingScaffold';

interface Props {
  selectedBookId?: string;
  onSelectBook: (bookId: string) => void;
  onNext: () => void;
  onLogout: () => void;
  saving: boolean;
  saveError?: string;
}

/** The choice of a book as a page of its own. If there is none to choose, the learner can go on without. */
export function BookSelectScreen({ selectedBookId, onSelectBook, saving, saveError, ...props }: Props) {
  const { t } = useUiLocale();
  const choice = useBookChoice(selectedBookId, onSelectBook);
  const { state, chosen } = choice;
  const needsChoice = state === 'listed' && !chosen;

  function ctaKey(): MessageKey {
    if (saving) return 'onboarding.book.saving';
    if (state === 'empty') return 'onboarding.book.unavailableCta';
    if (needsChoice) return 'onboarding.book.needSelect';
    return saveError ? 'onboarding.book.retrySave' : 'onboarding.continue';
  }

  return (
    <OnboardingScaffold
      step={0}
      total={2}
      title={t('onboarding.book.title')}
      hint={t('onboarding.book.hint')}
      ctaLabel={t(ctaKey())}
      ctaDisabled={state === 'loading' || state === 'failed' || needsChoice || saving}
      onNext={props.onNext}
      onLogout={props.onLogout}
    >
      <BookChoiceList choice={choice} saving={saving} saveError={saveError} onRetrySave={props.onNext} />
    </OnboardingScaffold>
  );
}
