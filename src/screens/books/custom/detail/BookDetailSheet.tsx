import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CustomBook } from '../../../../core/records/customBook';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { AppSheet } from '../../../../ui/AppSheet';
import { appAlert } from '../../../../ui/alerts';
import { AppSectionTitle } from '../../../../ui/settings/AppSectionTitle';
import { AppSettingGroup } from '../../../../ui/settings/AppSettingGroup';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { toast } from '../../../../ui/toasts';
import { LibraryProgress } from '../../library/LibraryMeters';
import { kindOf, masteredPercent } from '../bookRules';
import { CountColumns } from '../CountColumns';
import { CreateBookSheet } from '../CreateBookSheet';
import { useCustomBook } from '../customBooks';
import { ExportSheet } from '../export/ExportSheet';
import { useDeleteBook } from '../useBookChanges';
import type { OpenedSheet } from '../useOpenedSheet';
import { AddWordSheet } from './AddWordSheet';
import { BatchBar } from './BatchBar';
import { type ManageAction, ManageRows } from './ManageRows';
import { Pager } from './Pager';
import { SearchAddSheet } from './SearchAddSheet';
import { useSelection } from './useSelection';
import { useWordDeletion } from './useWordDeletion';
import { useWordPages } from './useWordPages';
import { WordFilters } from './WordFilters';
import { WordList } from './WordList';

interface Props extends Omit<OpenedSheet<CustomBook>, 'item'> {
  /** The book as it was when the sheet was opened. */
  book: CustomBook;
  isPreparing: boolean;
  onLearn(book: CustomBook): void;
}

/** A book with its words, and everything that can be done with them. */
export function BookDetailSheet({ book: opened, isPreparing, onLearn, ...sheet }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const book = useCustomBook(opened);
  const pages = useWordPages(book.id);
  const selection = useSelection();
  const { isDeletingSeveral, askToDelete, requestDeleteSelected } = useWordDeletion(book, selection.end);
  const [part, setPart] = useState<ManageAction>();
  /** A late answer closes only its own sheet, not one that was opened since. */
  const sheetFor = (action: ManageAction) => ({
    open: part === action,
    onClose: () => setPart((now) => (now === action ? undefined : now)),
  });
  const deletion = useDeleteBook('profile.deleteOk', sheet.onClose);
  const { name, description, wordCount: count, learnedCount = 0, masteredCount = 0 } = book;

  const requestDeleteBook = () =>
    appAlert(t('profile.cb.deleteQ'), t('profile.cb.permanentMsg', { name, count }), [
      { text: t('common.cancel'), style: 'cancel' },
      {
        text: t('profile.cb.permanentDelete'),
        style: 'destructive',
        onPress: () => deletion.mutate(book),
      },
    ]);

  function choose(action: ManageAction): void {
    if (action === 'learn') onLearn(book);
    else if (action === 'import') toast.info(t('profile.importWebOnly'));
    else if (action === 'delete') requestDeleteBook();
    else setPart(action);
  }

  return (
    <>
      <AppSheet
        {...sheet}
        title={name}
        closeAccessibilityLabel={t('profile.closeBookDetail')}
        heightPercent={72}
      >
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
        >
          <AppSettingGroup style={styles.header}>
            {description ? (
              <Text style={[styles.description, { color: colors.ink2 }]}>{description}</Text>
            ) : null}
            <LibraryProgress percent={masteredPercent(book)} color={colors.accent} />
            <CountColumns
              counts={[
                { label: 'profile.cb.totalWords', value: count },
                { label: 'profile.path.learned', value: learnedCount },
                { label: 'profile.path.mastered', value: masteredCount },
              ]}
            />
          </AppSettingGroup>
          <WordFilters pages={pages} />
          <View style={styles.line}>
            <AppSectionTitle title={t('profile.cb.contents')} />
            {(selection.isSelecting || !!pages.words?.length) && (
              <SelectionToggle isOn={selection.isSelecting} onPress={selection.flip} />
            )}
          </View>
          <WordList
            pages={pages}
            selection={selection}
            onDelete={askToDelete}
            onAdd={count === 0 && kindOf(book).canFill ? () => setPart('search') : undefined}
          />
          <Pager page={pages.view.page} pages={pages.pages} onPage={pages.setPage} />
          <AppSectionTitle title={t('profile.cb.manageTitle')} />
          <ManageRows book={book} isPreparing={isPreparing} onChoose={choose} />
        </ScrollView>
        {selection.isSelecting && (
          <BatchBar
            selection={selection}
            words={pages.words}
            isDeleting={isDeletingSeveral}
            onDelete={requestDeleteSelected}
          />
        )}
      </AppSheet>
      <SearchAddSheet {...sheetFor('search')} bookId={book.id} />
      <AddWordSheet {...sheetFor('add')} bookId={book.id} />
      <CreateBookSheet {...sheetFor('edit')} book={book} />
      <ExportSheet {...sheetFor('export')} book={book} />
    </>
  );
}

function SelectionToggle({ isOn, onPress }: { isOn: boolean; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <Tap room={12} onPress={onPress}>
      <Text style={[styles.toggle, { color: isOn ? colors.ink2 : colors.accentInk }]}>
        {t(isOn ? 'common.cancel' : 'profile.cb.multi')}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 28, gap: 12 },
  header: { padding: 14, gap: 12 },
  description: { fontSize: 13, lineHeight: 19 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 4 },
  toggle: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
