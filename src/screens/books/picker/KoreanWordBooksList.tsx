import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WordBook } from '../../../core/records/book';
import { newLanguageBookTitle } from '../../../i18n/contentTrees';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BookOpen, BookPlus, BookX, ChevronLeft } from '../../../ui/icons';
import { SearchField } from '../../../ui/SearchField';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRowDivider } from '../../../ui/sheet/AppSheetRowDivider';
import { AppSheetSectionHeader } from '../../../ui/sheet/AppSheetSectionHeader';
import { sheetPalette, useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { findBooks, findSeries, type TextbookSeries } from './bookSeries';
import { PickerNote } from './PickerNote';
import { PickerRow } from './PickerRow';
import { SeriesTile } from './SeriesTile';
import { TextAction } from './TextAction';
import { useProgressiveCount } from './useProgressiveCount';
import { WordBookRow } from './WordBookRow';

const RED = '#C0503A';

interface Props {
  books: WordBook[];
  series: TextbookSeries[];
  /** The open series, whose volumes are then listed as books. */
  selectedSeriesName?: string;
  currentBookId?: string;
  progressReady: boolean;
  selectingId?: string;
  note?: { text: string; label: string; onPress(): void };
  /** The row that makes the wrong answers the subject of study. */
  wrongRow?: { summary: string; pending: boolean; onPress(): void; settings: ReactNode };
  onSelect(book: WordBook): void;
  onPickSeries(code: string): void;
  onBackAll(): void;
  /** The list of the wrong answers, where there is such a page. */
  onOpenLibrary?(): void;
  onOpenCustom?(): void;
  renderCover(title: string): ReactNode;
}

/** The books that may be switched to, with a search over them. */
export function KoreanWordBooksList(props: Props) {
  const { books, series, selectedSeriesName, currentBookId, note, wrongRow } = props;
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { card, ring } = useSheetColors();
  const [text, setText] = useState('');
  const query = text.trim().toLowerCase();
  const found = findBooks(books, query);
  const shown = found.slice(0, useProgressiveCount(found.length, 3, query === ''));
  const isBrowsing = selectedSeriesName !== undefined;
  const shownSeries = isBrowsing ? [] : findSeries(series, query);
  const isNothingFound = query !== '' && found.length === 0 && shownSeries.length === 0;

  return (
    <>
      <SearchField
        value={text}
        onChangeText={setText}
        placeholder={t('study.books.searchPlaceholder')}
        clearLabel={t('study.books.searchClear')}
        style={{ backgroundColor: card }}
      />
      {note && <PickerNote {...note} />}
      {isNothingFound && (
        <Text live="status" style={[styles.nothing, { color: colors.ink3 }]}>
          {t('study.thai.empty')}
        </Text>
      )}
      {(shown.length > 0 || isBrowsing) && (
        <View style={styles.section}>
          <AppSheetSectionHeader
            title={selectedSeriesName ?? t('study.switchable')}
            action={
              isBrowsing && (
                <TextAction icon={ChevronLeft} label={t('study.backAllBooks')} onPress={props.onBackAll} />
              )
            }
          />
          {shown.length > 0 && (
            <AppSheetCardGroup>
              {shown.map((book, i) => {
                const title = (isBrowsing && book.volumeName) || newLanguageBookTitle(book);
                return (
                  <View key={book.id}>
                    {i > 0 && <AppSheetRowDivider leading={60} />}
                    <WordBookRow
                      book={book}
                      title={title}
                      cover={props.renderCover(title)}
                      progressReady={props.progressReady}
                      selectingId={props.selectingId}
                      onPress={() => props.onSelect(book)}
                    />
                  </View>
                );
              })}
            </AppSheetCardGroup>
          )}
          {shown.length === 0 && query === '' && (
            <Text style={[styles.nothing, { color: colors.ink3 }]}>{t('study.includesCurrent')}</Text>
          )}
        </View>
      )}
      {shownSeries.length > 0 && (
        <View style={styles.section}>
          <AppSheetSectionHeader
            title={t('study.books.series')}
            meta={t('study.books.seriesCount', { count: shownSeries.length })}
          />
          <View style={styles.tiles}>
            {shownSeries.map((one, place) => (
              <SeriesTile
                key={one.code}
                series={one}
                place={place}
                holdsCurrent={one.books.some(({ id }) => id === currentBookId)}
                onPress={() => props.onPickSeries(one.code)}
              />
            ))}
          </View>
        </View>
      )}
      {props.onOpenLibrary && (
        <AppSheetCardGroup>
          <PickerRow
            icon={BookOpen}
            fill={sheetPalette.sage}
            title={t('study.books.library')}
            hint={t('study.books.libraryHint')}
            onPress={props.onOpenLibrary}
          />
        </AppSheetCardGroup>
      )}
      {props.onOpenCustom && (
        <PickerRow
          icon={BookPlus}
          fill={sheetPalette.amber}
          title={t('study.customBooks')}
          onPress={props.onOpenCustom}
          style={[styles.dashed, { borderColor: ring }]}
        />
      )}
      {wrongRow && (
        <AppSheetCardGroup>
          <PickerRow
            icon={BookX}
            fill={RED}
            title={t('study.wrongBook')}
            label={t('study.wrongUseBook')}
            hint={wrongRow.summary}
            pending={wrongRow.pending}
            onPress={wrongRow.onPress}
            beside={wrongRow.settings}
          />
        </AppSheetCardGroup>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  nothing: { paddingVertical: 10, fontSize: 13, lineHeight: 19, textAlign: 'center' },
  section: { gap: 8 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  dashed: { borderWidth: 1, borderStyle: 'dashed', borderRadius: 18 },
});
