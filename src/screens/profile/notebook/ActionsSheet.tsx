import type { NotebookEntry } from '../../../core/records/notebook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { appAlert } from '../../../ui/alerts';
import { BookOpen, Pen, Trash2 } from '../../../ui/icons';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { typeLabel } from './notebookTypes';

interface Props {
  entry: NotebookEntry | null;
  open: boolean;
  deleting: boolean;
  onClose(): void;
  onEditNote(entry: NotebookEntry): void;
  onViewWord(entry: NotebookEntry): void;
  onDelete(): void;
}

export function ActionsSheet({ entry, open, deleting, onClose, onEditNote, onViewWord, onDelete }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  if (!entry) return null;
  const askToDelete = () =>
    appAlert(t('profile.removeSavedConfirm'), t('profile.removeSavedBody'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('common.delete'), style: 'destructive', onPress: onDelete },
    ]);
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      title={entry.wordInfo?.word || t('profile.savedActions')}
      subtitle={typeLabel(entry.contentType)}
      closeAccessibilityLabel={t('profile.closeSavedActions')}
      heightPercent={40}
    >
      <AppSettingGroup style={{ marginHorizontal: 20 }}>
        <AppNavigationRow
          icon={Pen}
          tint={colors.blue}
          title={t('profile.editNote')}
          onPress={() => onEditNote(entry)}
        />
        <AppSettingDivider />
        <AppNavigationRow
          icon={BookOpen}
          tint={colors.green}
          title={t('profile.viewWord')}
          onPress={() => onViewWord(entry)}
        />
        <AppSettingDivider />
        <AppNavigationRow
          destructive
          showsChevron={false}
          disabled={deleting}
          dimmed={deleting}
          icon={Trash2}
          title={t('common.delete')}
          onPress={askToDelete}
        />
      </AppSettingGroup>
    </AppSheet>
  );
}
