import { useState } from 'react';
import { newId } from '../../../../core/newId';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { AudioLines, TextCursorInput } from '../../../../ui/icons';
import { AppMultilineField } from '../../../../ui/settings/AppMultilineField';
import { AppSettingDivider } from '../../../../ui/settings/AppSettingDivider';
import { AppTextFieldRow } from '../../../../ui/settings/AppTextFieldRow';
import { AppSheetCardGroup } from '../../../../ui/sheet/AppSheetCardGroup';
import { AppSheetFields } from '../../../../ui/sheet/AppSheetFields';
import { AppSheetFooter } from '../../../../ui/sheet/AppSheetFooter';
import { TypingSheet } from '../../../../ui/TypingSheet';
import { useAddWord } from './useAddWord';

interface FormProps {
  bookId: string;
  onClose(): void;
}

interface Props extends FormProps {
  open: boolean;
}

/** For words that no dictionary has. */
export function AddWordSheet({ open, ...form }: Props) {
  const { t } = useUiLocale();
  return (
    <TypingSheet
      open={open}
      onClose={form.onClose}
      title={t('profile.cb.addWord')}
      closeAccessibilityLabel={t('profile.cb.closeAdd')}
      heightPercent={52}
      deferContent={false}
    >
      <WordForm {...form} />
    </TypingSheet>
  );
}

/** Unmounted with the sheet, and so empty at each opening. */
function WordForm({ bookId, onClose }: FormProps) {
  const { t } = useUiLocale();
  const { isPending, mutate } = useAddWord(bookId);
  const [word, setWord] = useState('');
  const [reading, setReading] = useState('');
  const [meaning, setMeaning] = useState('');
  const [clientId] = useState(newId);
  const entry = {
    clientId,
    word: word.trim(),
    reading: reading.trim() || undefined,
    translation: meaning.trim(),
  };
  return (
    <>
      <AppSheetFields>
        <AppSheetCardGroup>
          <AppTextFieldRow
            icon={TextCursorInput}
            label={t('profile.typeWord')}
            placeholder={t('profile.cb.required')}
            value={word}
            onChangeText={setWord}
          />
          <AppSettingDivider />
          <AppTextFieldRow
            icon={AudioLines}
            label={t('profile.cb.reading')}
            placeholder={t('profile.cb.optional')}
            value={reading}
            onChangeText={setReading}
          />
        </AppSheetCardGroup>
        <AppMultilineField
          label={t('profile.cb.gloss')}
          placeholder={t('profile.cb.glossPh')}
          value={meaning}
          onChangeText={setMeaning}
          minHeight={68}
        />
      </AppSheetFields>
      <AppSheetFooter
        title={t('profile.cb.addToBook')}
        enabled={entry.word !== '' && entry.translation !== ''}
        busy={isPending}
        onPress={() => mutate(entry, onClose)}
      />
    </>
  );
}
