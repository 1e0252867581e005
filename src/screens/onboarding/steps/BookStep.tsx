import { useUiLocale } from '../../../i18n/uiLocale';
import { BookChoiceList } from '../books/BookChoiceList';
import { useBookChoice } from '../books/useBookChoice';
import { StepHeader } from './StepHeader';

interface Props {
  selectedBookId?: string;
  onSelectBook: (bookId: string) => void;
}

/** Which word book to begin with. */
export function BookStep({ selectedBookId, onSelectBook }: Props) {
  const { t } = useUiLocale();
  const choice = useBookChoice(selectedBookId, onSelectBook);
  return (
    <>
      <StepHeader title={t('onboarding.book.title')} />
      <BookChoiceList choice={choice} />
    </>
  );
}
