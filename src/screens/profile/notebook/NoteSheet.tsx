import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NotebookEntry } from '../../../core/records/notebook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppMultilineField } from '../../../ui/settings/AppMultilineField';
import { AppSheetFields } from '../../../ui/sheet/AppSheetFields';
import { AppSheetFooter } from '../../../ui/sheet/AppSheetFooter';
import { appSheetListCard } from '../../../ui/sheet/appSheetListCard';
import { Text } from '../../../ui/Text';
import { TypingSheet } from '../../../ui/TypingSheet';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { cutNote, LONGEST_NOTE } from './noteRules';

interface Props {
  entry: NotebookEntry | null;
  open: boolean;
  saving: boolean;
  onClose(): void;
  onSave(note: string): void;
}

export function NoteSheet({ entry, open, saving, onClose, onSave }: Props) {
  const { t } = useUiLocale();
  return (
    <TypingSheet
      open={open && entry !== null}
      onClose={onClose}
      title={t('profile.editNote')}
      subtitle={t('profile.editNoteSub')}
      closeAccessibilityLabel={t('profile.closeEditNote')}
      heightPercent={56}
    >
      {entry && <NoteForm key={entry.id} entry={entry} saving={saving} onSave={onSave} />}
    </TypingSheet>
  );
}

/** Mounted anew at each opening, so that it begins with the current note. */
function NoteForm({ entry, saving, onSave }: { entry: NotebookEntry } & Pick<Props, 'saving' | 'onSave'>) {
  const { t } = useUiLocale();
  const { colors, fonts, isDark } = useAppTheme();
  const [note, setNote] = useState(entry.userNote ?? '');
  const { word, reading, translation } = entry.wordInfo ?? {};
  return (
    <>
      <AppSheetFields>
        <View style={[appSheetListCard(isDark), styles.word]}>
          <Text numberOfLines={1} style={[styles.title, { fontFamily: fonts.content, color: colors.ink }]}>
            {word}
          </Text>
          {reading ? <Text style={[styles.small, { color: colors.ink3 }]}>{reading}</Text> : null}
          {translation ? (
            <Text numberOfLines={1} style={[styles.small, { color: colors.ink2 }]}>
              {translation}
            </Text>
          ) : null}
        </View>
        <AppMultilineField
          label={t('profile.personalNote')}
          placeholder={t('profile.notePlaceholder')}
          value={note}
          onChangeText={(text) => setNote(cutNote(text))}
          minHeight={120}
        />
        <Text style={[styles.small, styles.count, { color: colors.ink3 }]}>
          {`${note.length}/${LONGEST_NOTE}`}
        </Text>
      </AppSheetFields>
      <AppSheetFooter title={t('common.save')} busy={saving} onPress={() => onSave(note)} />
    </>
  );
}

const styles = StyleSheet.create({
  word: { borderRadius: 14, padding: 12, gap: 2 },
  title: { fontSize: 18, lineHeight: 25 },
  small: { fontSize: 12, lineHeight: 17 },
  count: { textAlign: 'right' },
});
