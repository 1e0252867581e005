import type { ReactNode } from 'react';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheetFields } from '../../../ui/sheet/AppSheetFields';
import { AppSheetFooter } from '../../../ui/sheet/AppSheetFooter';
import { TypingSheet } from '../../../ui/TypingSheet';

interface Props {
  open: boolean;
  title: string;
  onClose: () => void;
  children: ReactNode;
  heightPercent?: number;
  saveLabel?: string;
  canSave?: boolean;
  saving?: boolean;
  onSave?: () => void;
}

/** A sheet with a few fields and one button to save them. */
export function FormSheet(props: Props) {
  const { open, title, onClose, children, heightPercent = 48, canSave = true, saving, onSave } = props;
  const { t } = useUiLocale();
  return (
    <TypingSheet
      open={open}
      onClose={onClose}
      title={title}
      closeAccessibilityLabel={t('profile.closeSheet', { title })}
      heightPercent={heightPercent}
      deferContent={false}
    >
      <AppSheetFields>{children}</AppSheetFields>
      {onSave && (
        <AppSheetFooter
          title={props.saveLabel ?? t('common.save')}
          icon={null}
          enabled={canSave}
          busy={saving}
          onPress={onSave}
        />
      )}
    </TypingSheet>
  );
}
