import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BookChoiceList } from '../books/BookChoiceList';
import { useBookChoice } from '../books/useBookChoice';
import { OnboardingHintText } from './OnboardingHintText';
import { OnboardingScaffold } from './OnboardingScaffold';

interface Props {
  selectedBookId?: string;
  onSelectBook: (bookId: string) => void;
  /** The list alone, for a page that has a title and a button of its own. */
  embedded?: boolean;
  /** From 0. */
  step?: number;
  total?: number;
  onNext?: () => void;
  onBack?: () => void;
  onLogout?: () => void;
  saving?: boolean;
  saveError?: string;
}

/** The choice of a book. If there is none to choose, the learner can go on without. */
export function BookSelectScreen(props: Props) {
  const { selectedBookId, onSelectBook, embedded, step = 0, total = 0, saving = false, saveError } = props;
  const { t } = useUiLocale();
  const choice = useBookChoice(selectedBookId, onSelectBook);
  const { state, chosen } = choice;
  const needsChoice = state === 'listed' && !chosen;

  const list = (
    <BookChoiceList choice={choice} saving={saving} saveError={saveError} onRetrySave={props.onNext} />
  );
  if (embedded) return list;

  function goOn(): void {
    if (chosen) onSelectBook(chosen);
    props.onNext?.();
  }
  function ctaKey(): MessageKey {
    if (saving) return 'onboarding.book.saving';
    if (state === 'empty') return 'onboarding.book.unavailableCta';
    if (needsChoice) return 'onboarding.book.needSelect';
    return saveError ? 'onboarding.book.retrySave' : 'onboarding.continue';
  }

  return (
    <OnboardingScaffold
      step={step}
      total={total}
      title={t('onboarding.book.title')}
      hint={<OnboardingHintText text={t('onboarding.book.hint')} />}
      ctaLabel={t(ctaKey())}
      ctaDisabled={state === 'loading' || state === 'failed' || needsChoice || saving}
      onNext={goOn}
      onBack={props.onBack}
      onLogout={props.onLogout}
    >
      {list}
    </OnboardingScaffold>
  );
}
