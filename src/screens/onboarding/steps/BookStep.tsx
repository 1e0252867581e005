/*
 * Puts a step heading above the book selection screen, which gets the chosen book and the callback
 * passed straight through and runs in its embedded form.
 */
import { useUiLocale } from '../../../i18n/uiLocale';
import { BookSelectScreen } from '../bookOnly/BookSelectScreen';
import { StepHeader } from './StepHeader';

interface Props {
  selectedBookId?: string;
  onSelectBook: (bookId: string) => void;
}

/** Which word book to begin with. */
export function BookStep(props: Props) {
  const { t } = useUiLocale();
  return (
    <>
      <StepHeader title={t('onboarding.book.title')} />
      <BookSelectScreen {...props} embedded />
    </>
  );
}
