import { useState } from 'react';
import { customBooksApi } from '../../../../core/endpoints/customBooksApi';
import type { CustomBook } from '../../../../core/records/customBook';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { shareText } from '../../../../platform/share';
import { toast } from '../../../../ui/toasts';
import type { ExportChoices } from './exportChoices';
import { readBlobText } from './readBlobText';

/** Tells spreadsheets that the table is in Unicode. Reading a file drops this mark. */
const UNICODE = '\ufeff';

const isCancelled = (error: unknown) => error instanceof Error && error.name === 'AbortError';

/** Has the server write the book as a file, and hands its text to other apps. */
export function useExport({ id, name }: CustomBook, onDone: () => void) {
  const { t } = useUiLocale();
  const [isBusy, setBusy] = useState(false);

  async function share({ format, fields, order, status }: ExportChoices): Promise<void> {
    const file = await customBooksApi.exportBook(id, {
      format,
      includeFields: fields,
      sortBy: order,
      filterStatus: status === 'all' ? undefined : status,
    });
    const text = (await readBlobText(file)).replace(UNICODE, '');
    if (text === '' || format === 'excel') {
      toast.info(t('profile.exportWebOnly'));
      return;
    }
    const title = `${name}.${format}`;
    await shareText(title, format === 'csv' ? UNICODE + text : text, title);
    toast.success(t('profile.exportReady'));
  }

  async function handleExport(choices: ExportChoices): Promise<void> {
    setBusy(true);
    try {
      await share(choices);
      onDone();
    } catch (error) {
      // The sheet stays open after the share dialog: the learner may want another format.
      if (!isCancelled(error)) toast.error(t('profile.exportFailed'));
    }
    setBusy(false);
  }

  return { isBusy, handleExport };
}
