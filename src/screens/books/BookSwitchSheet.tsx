/*
 * Lists the books the learner has begun and lets one of them be made active. A press sends the
 * book's id to the mutation, whose pending state disables the rows and puts a spinner on the one
 * being switched. The active mark follows `activeId` from the owner, not the press, so it moves
 * only when a new id is passed in. Switching does not close the sheet by itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { haptics } from '../../core/device/haptics';
import type { WordBook } from '../../core/records/book';
import { useUiLocale } from '../../i18n/uiLocale';
import { useSetActiveBook } from '../../learning/books/useActiveBook';
import { AppSheet } from '../../ui/AppSheet';
import { ChevronRight, Circle, CircleCheck } from '../../ui/icons';
import { Spinner } from '../../ui/Spinner';
import { appSheetListCard } from '../../ui/sheet/appSheetListCard';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { BookLine, BookName } from './BookLine';
import { LibraryBookCover } from './library/LibraryBookCover';
import { LibraryProgress } from './library/LibraryMeters';
import { useLibraryDesign } from './library/libraryDesign';
import { percentOf } from './library/libraryRules';

/**
 * Missing counts are taken as 0. The cap keeps a book with more learned than total words, such as
 * 120 of 100, at 100 percent.
 */
export const learnedPercent = ({ learnedWords = 0, totalWords = 0 }: WordBook): number =>
  Math.min(100, percentOf(learnedWords, totalWords));

interface Props {
  open: boolean;
  books: WordBook[];
  /**
   * Brings up the spinner only while there are no books; a reload keeps the list in place.
   */
  loading: boolean;
  /**
   * When undefined, no row is marked as active.
   */
  activeId?: string;
  onClose(): void;
  onManageAll(): void;
}

/** A quick change between the books that the learner has begun. */
export function BookSwitchSheet({ open, books, loading, activeId, onClose, onManageAll }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { accentDeep } = useLibraryDesign();
  // `variables` is the id given to the mutation. Together with `isPending` it tells which row is
  // waiting.
  const { mutate, variables, isPending } = useSetActiveBook();
  // The active book stays in the list even with nothing learned yet. If no book qualifies, the
  // rows fall back to all books.
  const begun = books.filter(({ id, learnedWords = 0 }) => learnedWords > 0 || id === activeId);
  return (
    <AppSheet open={open} onClose={onClose} heightPercent={70} title={t('profile.book.switch')}>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <Text style={[styles.small, { color: colors.ink3 }]}>{t('profile.book.switchHint')}</Text>
        {loading && books.length === 0 && <Spinner color={colors.accent} />}
        {(begun.length > 0 ? begun : books).map((book) => (
          <SwitchRow
            key={book.id}
            book={book}
            isActive={book.id === activeId}
            isSwitching={isPending && variables === book.id}
            disabled={isPending}
            onPress={() => {
              // Pressing the active book sends nothing. The haptic waits for success, so a failed
              // change gives none.
              if (book.id !== activeId) mutate(book.id, { onSuccess: haptics.success });
            }}
          />
        ))}
        <Tap onPress={onManageAll} style={styles.link}>
          <Text style={[styles.linkText, { color: accentDeep }]}>{t('profile.book.manageAll')}</Text>
          <ChevronRight color={accentDeep} size={15} strokeWidth={2.4} />
        </Tap>
      </ScrollView>
    </AppSheet>
  );
}

interface RowProps {
  book: WordBook;
  isActive: boolean;
  isSwitching: boolean;
  /**
   * Set on all rows while one change is pending, so that a second cannot start before the first
   * has ended.
   */
  disabled: boolean;
  onPress(): void;
}

function SwitchRow({ book, isActive, isSwitching, disabled, onPress }: RowProps) {
  const { colors, isDark } = useAppTheme();
  const { accent, accentDeep } = useLibraryDesign();
  // One number feeds both the text and the bar, so the two agree.
  const percent = learnedPercent(book);
  // The spinner is checked before the active mark, so a row that is being switched shows that it
  // is waiting, whatever its state.
  return (
    <Tap
      role="radio"
      label={book.name}
      on={isActive}
      busy={isSwitching}
      disabled={disabled}
      onPress={onPress}
      style={[appSheetListCard(isDark), styles.row, isActive && { borderColor: accent, borderWidth: 1.5 }]}
    >
      <BookLine
        cover={<LibraryBookCover id={book.id} name={book.name} cover={book.bookCover} />}
        end={
          isSwitching ? (
            <Spinner silent size="small" color={accentDeep} />
          ) : isActive ? (
            <CircleCheck color={accentDeep} size={20} strokeWidth={2.2} />
          ) : (
            <Circle color={colors.inkFaint} size={20} strokeWidth={1.8} />
          )
        }
      >
        <View style={styles.line}>
          <BookName>{book.name}</BookName>
          <Text style={[styles.small, { color: colors.ink3 }]}>{`${percent}%`}</Text>
        </View>
        <LibraryProgress percent={percent} color={accent} />
      </BookLine>
    </Tap>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 2, paddingBottom: 24, gap: 10 },
  small: { fontSize: 12, lineHeight: 18 },
  row: { borderRadius: 16, padding: 13 },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 8 },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3, minHeight: 44 },
  linkText: { fontSize: 13.5, lineHeight: 19, fontWeight: '700' },
});
