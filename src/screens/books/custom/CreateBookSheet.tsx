import { useState } from 'react';
import { newId } from '../../../core/newId';
import type { CustomBook } from '../../../core/records/customBook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { TextCursorInput } from '../../../ui/icons';
import { AppMultilineField } from '../../../ui/settings/AppMultilineField';
import { AppTextFieldRow } from '../../../ui/settings/AppTextFieldRow';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetFields } from '../../../ui/sheet/AppSheetFields';
import { AppSheetFooter } from '../../../ui/sheet/AppSheetFooter';
import { TypingSheet } from '../../../ui/TypingSheet';
import { useSaveBook } from './useBookChanges';

interface FormProps {
  /** The book to change; missing for a new one. */
  book?: CustomBook;
  onClose(): void;
}

interface Props extends FormProps {
  open: boolean;
}

/** Name and description of a new book or of one that is there. */
export function CreateBookSheet({ open, ...form }: Props) {
  const { t } = useUiLocale();
  return (
    <TypingSheet
      open={open}
      onClose={form.onClose}
      title={t(form.book ? 'profile.cb.edit' : 'profile.cb.new')}
      closeAccessibilityLabel={t('profile.cb.closeEdit')}
      heightPercent={48}
      deferContent={false}
    >
      <BookForm {...form} />
    </TypingSheet>
  );
}

/** Unmounted with the sheet, and so empty at each opening. */
function BookForm({ book, onClose }: FormProps) {
  const { t } = useUiLocale();
  const { isPending, mutate } = useSaveBook(book?.id);
  const [name, setName] = useState(book?.name ?? '');
  const [description, setDescription] = useState(book?.description ?? '');
  const [clientId] = useState(newId);
  return (
    <>
      <AppSheetFields>
        <AppSheetCardGroup>
          <AppTextFieldRow
            icon={TextCursorInput}
            label={t('profile.cb.name')}
            placeholder={t('profile.cb.namePh')}
            value={name}
            onChangeText={setName}
          />
        </AppSheetCardGroup>
        <AppMultilineField
          label={t('profile.cb.desc')}
          placeholder={t('profile.cb.descPh')}
          value={description}
          onChangeText={setDescription}
        />
      </AppSheetFields>
      <AppSheetFooter
        title={t(book ? 'common.save' : 'profile.cb.create')}
        enabled={name.trim() !== ''}
        busy={isPending}
        onPress={() => mutate({ clientId, name: name.trim(), description: description.trim() }, onClose)}
      />
    </>
  );
}
