import { Fragment } from 'react';
import type { CustomBook } from '../../../../core/records/customBook';
import type { MessageKey } from '../../../../i18n/messages';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { Download, type Icon, Pencil, Play, Plus, Search, Trash2, Upload } from '../../../../ui/icons';
import { AppNavigationRow } from '../../../../ui/settings/AppNavigationRow';
import { AppSettingDivider } from '../../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../../ui/settings/AppSettingGroup';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { kindOf } from '../bookRules';

export type ManageAction = 'learn' | 'search' | 'add' | 'import' | 'edit' | 'export' | 'delete';

interface Row {
  action: ManageAction;
  label: MessageKey;
  icon: Icon;
  tint?: 'green' | 'blue';
}

const LEARN: Row = { action: 'learn', label: 'profile.cb.startReview', icon: Play, tint: 'green' };
const FILL: Row[] = [
  { action: 'search', label: 'profile.cb.addFromLexicon', icon: Search },
  { action: 'add', label: 'profile.cb.addManual', icon: Plus },
  { action: 'import', label: 'profile.cb.importFile', icon: Upload, tint: 'blue' },
  { action: 'edit', label: 'profile.cb.editInfo', icon: Pencil, tint: 'blue' },
];
const EXPORT: Row = { action: 'export', label: 'profile.cb.export', icon: Download, tint: 'blue' };
const DELETE: Row = { action: 'delete', label: 'profile.cb.delete', icon: Trash2 };

interface Props {
  book: CustomBook;
  isPreparing: boolean;
  onChoose(action: ManageAction): void;
}

/** What can be done with the book, as far as its kind allows. */
export function ManageRows({ book, isPreparing, onChoose }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { canFill, canDelete } = kindOf(book);
  const rows = [LEARN, ...(canFill ? FILL : []), EXPORT, ...(canDelete ? [DELETE] : [])];
  return (
    <AppSettingGroup>
      {rows.map(({ action, label, icon, tint }, at) => {
        const isOff = action === 'learn' && (book.wordCount === 0 || isPreparing);
        return (
          <Fragment key={action}>
            {at > 0 && <AppSettingDivider />}
            <AppNavigationRow
              icon={icon}
              title={t(label)}
              tint={tint && colors[tint]}
              destructive={action === 'delete'}
              disabled={isOff}
              dimmed={isOff}
              onPress={() => onChoose(action)}
            />
          </Fragment>
        );
      })}
    </AppSettingGroup>
  );
}
