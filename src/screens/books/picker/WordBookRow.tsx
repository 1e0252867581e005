import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WordBook } from '../../../core/records/book';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Spinner } from '../../../ui/Spinner';
import { rowPressedFill } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { BookLine, BookName } from '../BookLine';
import { useLibraryDesign } from '../library/libraryDesign';
import { percentOf } from '../library/libraryRules';
import { SwitchPill } from '../SwitchPill';
import { MiniBar } from './MiniBar';

interface Props {
  book: WordBook;
  title: string;
  cover: ReactNode;
  /** False while nobody knows how much of the book is learned. */
  progressReady: boolean;
  /** The book that is just being made the active one, if any. */
  selectingId?: string;
  onPress(): void;
}

/** A book to switch to. */
export function WordBookRow({ book, title, cover, progressReady, selectingId, onPress }: Props) {
  const { t } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  const isSelecting = selectingId === book.id;
  const learned = book.learnedWords ?? 0;
  return (
    <Tap
      label={title}
      busy={isSelecting}
      disabled={selectingId !== undefined}
      onPress={onPress}
      style={[styles.row, selectingId !== undefined && !isSelecting && styles.waiting]}
      pressedStyle={rowPressedFill(isDark)}
    >
      <BookLine
        cover={cover}
        end={
          isSelecting ? (
            <Spinner silent size="small" color={colors.ink3} />
          ) : (
            <SwitchPill label={t('study.switchTo')} />
          )
        }
      >
        <BookName>{title}</BookName>
        <Text numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
          <Text style={[styles.small, styles.bold, { color: colors.ink2 }]}>
            {t('study.bookWordCount', { total: (book.totalWords ?? 0).toLocaleString() })}
          </Text>
          {progressReady &&
            ` · ${learned > 0 ? t('study.books.krLearned', { count: learned.toLocaleString() }) : t('study.notStarted')}`}
        </Text>
        {progressReady && <MasteredLine book={book} />}
      </BookLine>
    </Tap>
  );
}

function MasteredLine({ book: { masteredWords = 0, totalWords = 0 } }: { book: WordBook }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { mastered } = useLibraryDesign();
  const percent = percentOf(masteredWords, totalWords);
  return (
    <View style={styles.line}>
      <MiniBar value={masteredWords} total={totalWords} />
      <Text style={[styles.percent, { color: percent > 0 ? mastered : colors.ink3 }]}>
        {`${t('study.books.krMasteredLabel')} ${percent}%`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 76, justifyContent: 'center', paddingHorizontal: 14, paddingVertical: 11 },
  waiting: { opacity: 0.62 },
  small: { fontSize: 11.5, lineHeight: 16 },
  bold: { fontWeight: '700' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  percent: { fontSize: 10.5, lineHeight: 14, fontVariant: ['tabular-nums'] },
});
