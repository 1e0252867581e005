import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { getActiveLearningBookId } from '../../learning/books/activeBook';
import { useBookOverview } from '../../learning/books/bookOverview';
import { useFreshOnFocus } from '../../learning/books/useFreshOnFocus';
import { ArrowLeftRight } from '../../ui/icons';
import { LiquidGlassSurface } from '../../ui/LiquidGlassSurface';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { BookLine, BookName } from './BookLine';
import { BookSwitchSheet, learnedPercent } from './BookSwitchSheet';
import { LibraryBookCover } from './library/LibraryBookCover';
import { libraryStyles } from './library/LibraryCard';
import { LibraryProgress } from './library/LibraryMeters';
import { useLibraryDesign } from './library/libraryDesign';
import { fmtNumber } from './library/libraryRules';

interface Props {
  /** The card is mounted but does not ask for anything yet. */
  enabled: boolean;
  onOpenBook(book: { bookId: string; bookName: string }): void;
  onManageAll(): void;
}

/** The book being studied, with a way to another one. */
export function CurrentBookCard({ enabled, onOpenBook, onManageAll }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { accent, accentDeep, nested } = useLibraryDesign();
  const { data: overview, isLoading } = useBookOverview(enabled);
  useFreshOnFocus(['me', 'book-overview']);
  const [isSwitching, setSwitching] = useState(false);
  const books = overview?.books ?? [];
  const activeId = getActiveLearningBookId(overview?.activeBook);
  const book = books.find(({ id }) => id === activeId);
  const small = [styles.small, { color: colors.ink3 }];

  return (
    <LiquidGlassSurface strength="strong" radius={18} contentStyle={styles.card}>
      <Tap
        onPress={() => (book ? onOpenBook({ bookId: book.id, bookName: book.name }) : setSwitching(true))}
        style={styles.book}
        pressedStyle={{ opacity: 0.75 }}
      >
        <BookLine
          cover={
            <LibraryBookCover
              id={book?.id ?? 'none'}
              name={book?.name ?? '?'}
              cover={book?.bookCover}
              width={32}
              height={44}
            />
          }
        >
          <Text style={small}>{t('profile.book.current')}</Text>
          {/* Before the answer nobody knows whether there is one. */}
          <BookName>{book?.name ?? (overview ? t('profile.book.none') : '—')}</BookName>
          {book ? (
            <View style={styles.line}>
              <View style={styles.bar}>
                <LibraryProgress percent={learnedPercent(book)} color={accent} />
              </View>
              <Text style={[small, libraryStyles.number]}>
                {`${fmtNumber(book.learnedWords ?? 0)}/${fmtNumber(book.totalWords ?? 0)}`}
              </Text>
            </View>
          ) : (
            <Text style={small}>{overview ? t('profile.book.pick') : ' '}</Text>
          )}
        </BookLine>
      </Tap>
      <Tap
        label={t('profile.book.switch')}
        room={5}
        haptic="selection"
        onPress={() => setSwitching(true)}
        style={[styles.switch, { backgroundColor: nested }]}
      >
        <ArrowLeftRight color={accentDeep} size={16} strokeWidth={2.2} />
      </Tap>
      <BookSwitchSheet
        open={isSwitching}
        books={books}
        loading={isLoading}
        activeId={activeId}
        onClose={() => setSwitching(false)}
        onManageAll={() => {
          setSwitching(false);
          onManageAll();
        }}
      />
    </LiquidGlassSurface>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 13 },
  book: { flex: 1, minWidth: 0 },
  small: { fontSize: 11, lineHeight: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { flex: 1 },
  switch: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
