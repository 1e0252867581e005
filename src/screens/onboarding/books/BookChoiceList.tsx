import { View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { BookChoiceRow } from './BookChoiceRow';
import type { BookChoice } from './useBookChoice';

interface Props {
  choice: BookChoice;
  /** The chosen book is being saved, and no other one can be chosen meanwhile. */
  saving?: boolean;
  saveError?: string;
  onRetrySave?: () => void;
}

export function BookChoiceList({ choice, saving, saveError, onRetrySave }: Props) {
  const { t } = useUiLocale();
  const { state, books, chosen, choose, retry } = choice;
  if (state === 'loading') return <Loading label={t('onboarding.book.loading')} />;
  if (state === 'failed') return <ErrorState message={t('onboarding.book.loadFail')} onRetry={retry} />;
  if (state === 'empty') return <ErrorState message={t('onboarding.book.none')} onRetry={retry} />;
  return (
    <View style={{ gap: 8 }}>
      {saveError ? <ErrorState message={saveError} onRetry={onRetrySave} /> : null}
      {books.map((book) => (
        <BookChoiceRow
          key={book.id}
          book={book}
          chosen={book.id === chosen}
          disabled={saving}
          onPress={() => choose(book.id)}
        />
      ))}
    </View>
  );
}
