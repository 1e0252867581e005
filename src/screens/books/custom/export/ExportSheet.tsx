import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { CustomBook } from '../../../../core/records/customBook';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { AppSheet } from '../../../../ui/AppSheet';
import { Download, Info } from '../../../../ui/icons';
import { Select } from '../../../../ui/Select';
import { AppSheetCardGroup } from '../../../../ui/sheet/AppSheetCardGroup';
import { AppSheetFooter } from '../../../../ui/sheet/AppSheetFooter';
import { AppSheetRadioRow } from '../../../../ui/sheet/AppSheetRadioRow';
import { AppSheetRowDivider } from '../../../../ui/sheet/AppSheetRowDivider';
import { AppSheetSectionHeader } from '../../../../ui/sheet/AppSheetSectionHeader';
import { AppSheetTip } from '../../../../ui/sheet/AppSheetTip';
import { sheetPalette } from '../../../../ui/sheet/sheetPalette';
import { useCustomBook } from '../customBooks';
import { exportedWords, FILTERS, FORMATS, ORDERS, toggled, USUAL_CHOICES } from './exportChoices';
import { FieldRows } from './FieldRows';
import { useExport } from './useExport';

interface Props {
  open: boolean;
  book: CustomBook;
  onClose(): void;
  onClosed?(): void;
}

/** Takes the words of a book to other apps. */
export function ExportSheet({ book: opened, ...sheet }: Props) {
  const { t } = useUiLocale();
  const book = useCustomBook(opened);
  return (
    <AppSheet
      {...sheet}
      title={t('profile.exportBook')}
      subtitle={t('profile.exportSub', { name: book.name })}
      closeAccessibilityLabel={t('profile.closeExportBook')}
      heightPercent={72}
      deferContent={false}
    >
      <ExportForm book={book} onDone={sheet.onClose} />
    </AppSheet>
  );
}

/** Gone with the sheet, and so begun anew at each opening. */
function ExportForm({ book, onDone }: { book: CustomBook; onDone(): void }) {
  const { t } = useUiLocale();
  const [choices, setChoices] = useState(USUAL_CHOICES);
  const { isBusy, handleExport } = useExport(book, onDone);
  const { format, fields, status, order } = choices;
  const inWords = <Value extends string>(options: { value: Value; label: Parameters<typeof t>[0] }[]) =>
    options.map(({ value, label }) => ({ value, label: t(label) }));
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <AppSheetSectionHeader title={t('profile.exportFormat')} />
        <AppSheetCardGroup>
          {FORMATS.map(({ key, name, description }, at) => (
            <Fragment key={key}>
              {at > 0 && <AppSheetRowDivider leading={14} />}
              <AppSheetRadioRow
                title={name}
                subtitle={t(description)}
                selected={key === format}
                onPress={() => setChoices({ ...choices, format: key })}
              />
            </Fragment>
          ))}
        </AppSheetCardGroup>
        <AppSheetSectionHeader title={t('profile.exportFields')} meta={String(fields.length)} />
        <FieldRows
          chosen={fields}
          onToggle={(field) => setChoices({ ...choices, fields: toggled(fields, field) })}
        />
        <AppSheetSectionHeader title={t('profile.filterStatus')} />
        <Select
          title={t('profile.filterStatus')}
          options={inWords(FILTERS)}
          value={status}
          onChange={(next) => setChoices({ ...choices, status: next })}
        />
        <AppSheetSectionHeader title={t('profile.sortMethod')} />
        <Select
          title={t('profile.sortMethod')}
          options={inWords(ORDERS)}
          value={order}
          onChange={(next) => setChoices({ ...choices, order: next })}
        />
        <AppSheetTip
          icon={Info}
          tone="plain"
          text={t('profile.exportEstimate', { words: exportedWords(book, choices), fields: fields.length })}
        />
      </ScrollView>
      <AppSheetFooter
        title={t('profile.exportAction')}
        icon={<Download color={sheetPalette.cream} size={15} strokeWidth={2.4} />}
        busy={isBusy}
        onPress={() => void handleExport(choices)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 20, gap: 8 },
});
