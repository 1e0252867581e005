import { ScrollView, StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { BookOverview } from '../../../core/records/book';
import type { WordPracticeSource } from '../../../core/records/study';
import { drawnRoutes } from '../../../core/screenLoaders';
import { isKoreanStarterBook } from '../../../guest/starterBook';
import { GUEST_HANDWRITING_WORD_LIMIT } from '../../../guest/wordsADay';
import { newLanguageBookTitle } from '../../../i18n/contentTrees';
import { useUiLocale } from '../../../i18n/uiLocale';
import { getActiveLearningBookId } from '../../../learning/books/activeBook';
import { useBookOverview } from '../../../learning/books/bookOverview';
import { ErrorState } from '../../../ui/ErrorState';
import { BookCover } from './BookCover';
import { sortIntoSeries } from './bookSeries';
import { KoreanBookCard } from './KoreanBookCard';
import { KoreanWordBooksList } from './KoreanWordBooksList';
import { UnlistedBookCard, WrongBookCard } from './PlainCurrentCard';
import { SettingsButton } from './SettingsButton';
import { thaiBookTitle } from './thaiBookTitle';
import type { BookChoice } from './useBookChoice';
import { WordBooksSkeleton } from './WordBooksSkeleton';
import { wrongSummary } from './wrongSummary';

interface Props {
  choice: BookChoice;
  activeSource?: WordPracticeSource;
  /** Failures of the settings are shown on the settings themselves. */
  settingsOpen: boolean;
  pickedSeries: string | undefined;
  onPickSeries(code: string | undefined): void;
  openLibrary(): void;
  openCustomBooks(): void;
}

const NO_BOOKS: BookOverview['books'] = [];
const cover = (title: string) => <BookCover name={title} width={34} height={46} />;

/** The title under which the book being studied is shown. */
function useCurrentBook(overview: BookOverview | undefined) {
  const { t, locale } = useUiLocale();
  const isThai = useLearningLanguage() === 'th';
  const id = getActiveLearningBookId(overview?.activeBook);
  const book = overview?.books.find((one) => one.id === id);
  const title = book
    ? isThai
      ? thaiBookTitle(book, locale === 'en')
      : newLanguageBookTitle(book)
    : overview?.activeBook?.bookInfo?.name || t(id ? 'study.currentBook' : 'study.notSelected');
  return { id, book, title };
}

/** In an answer that lacks the books or the progress, nothing counts as learned. */
const areAllLearned = ({ books, errors }: BookOverview): boolean =>
  books.length > 0 &&
  !errors.progress &&
  books.every(({ learnedWords = 0, totalWords = 0 }) => totalWords > 0 && learnedWords >= totalWords);

export function WordBooksPage({ choice, activeSource, settingsOpen, pickedSeries, ...props }: Props) {
  const { t } = useUiLocale();
  const { isGuest, usesWrongBook, saved } = choice;
  const { data: overview, error, isLoading, refetch } = useBookOverview();
  const current = useCurrentBook(overview);
  const books = overview?.books ?? NO_BOOKS;
  const message = error?.message ?? Object.values(overview?.errors ?? {})[0];
  const retry = () => void refetch();

  if (books.length === 0 && isLoading) return <WordBooksSkeleton />;
  if (books.length === 0 && message && !saved.isSuccess) {
    return (
      <View style={styles.page}>
        <ErrorState message={message} onRetry={retry} />
      </View>
    );
  }

  const { standaloneBooks, textbookSeries } = sortIntoSeries(books);
  const series = textbookSeries.find(({ code }) => code === pickedSeries);
  const offered = (series?.books ?? standaloneBooks).filter(({ id }) => usesWrongBook || id !== current.id);
  const summary = wrongSummary(choice.source, activeSource, t);
  const settings = <SettingsButton disabled={choice.isBusy} onPress={choice.openWrong} />;
  const needsAccount = isGuest && !usesWrongBook && !isKoreanStarterBook(current.id ?? '');
  const openCustom = drawnRoutes.has('CustomBooks') ? props.openCustomBooks : undefined;
  const signInNote = needsAccount && {
    text: t('study.guestBookHint'),
    label: t('common.goLogin'),
    onPress: choice.presentGuestLogin,
  };
  const ownBooksNote = !isGuest &&
    openCustom &&
    overview &&
    areAllLearned(overview) && {
      text: t('study.allBooksLearned'),
      label: t('study.customBooks'),
      onPress: openCustom,
    };

  return (
    <ScrollView
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {message && <ErrorState message={message} onRetry={retry} />}
      {usesWrongBook && <WrongBookCard summary={summary} settings={settings} />}
      {/* Without an answer nobody knows whether one is chosen. */}
      {!usesWrongBook && overview && !current.book && (
        <UnlistedBookCard
          title={isGuest ? t('study.guestWords') : current.title}
          detail={
            isGuest
              ? t('study.dailyNWords', { count: GUEST_HANDWRITING_WORD_LIMIT })
              : t('study.pickBookToStart')
          }
        />
      )}
      {!usesWrongBook && current.book && (
        <KoreanBookCard
          bookId={current.book.id}
          name={current.title}
          total={current.book.totalWords ?? 0}
          learned={current.book.learnedWords ?? 0}
          dailyNewWords={overview?.dailyNewWords ?? undefined}
          cover={cover(current.title)}
          showsSections={!isGuest}
        />
      )}
      {saved.isError && (
        <ErrorState message={t('study.wrongLoadFailed')} onRetry={() => void saved.refetch()} />
      )}
      {choice.hasSaveFailed && !settingsOpen && (
        <ErrorState message={t('study.wrongSaveFailed')} onRetry={choice.selectWrong} />
      )}
      <KoreanWordBooksList
        books={offered}
        series={textbookSeries}
        selectedSeriesName={series?.name}
        currentBookId={usesWrongBook ? undefined : current.id}
        progressReady={!overview?.errors.progress}
        selectingId={choice.selectingId}
        note={signInNote || ownBooksNote || undefined}
        wrongRow={
          isGuest || usesWrongBook
            ? undefined
            : { summary, pending: choice.isSaving, onPress: choice.selectWrong, settings }
        }
        onSelect={(book) => choice.selectBook(book, current.id)}
        onPickSeries={props.onPickSeries}
        onBackAll={() => props.onPickSeries(undefined)}
        onOpenLibrary={drawnRoutes.has('WordBooks') ? props.openLibrary : undefined}
        onOpenCustom={openCustom}
        renderCover={cover}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 6, paddingBottom: 28, gap: 14 },
});
