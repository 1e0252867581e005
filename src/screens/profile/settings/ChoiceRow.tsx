import { useState } from 'react';
import { useUiLocale } from '../../../i18n/uiLocale';
import type { Icon } from '../../../ui/icons';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { SettingsOptionSheet, type SettingsOptionSheetProps } from './SettingsOptionSheet';

type Passed = 'title' | 'subtitle' | 'options' | 'value' | 'tint' | 'heightPercent' | 'onSelect';

interface Props<Value extends string> extends Pick<SettingsOptionSheetProps<Value>, Passed> {
  icon: Icon;
}

/** A setting with its present value; a press opens the sheet in which it is chosen. */
export function ChoiceRow<Value extends string>({ icon, ...choice }: Props<Value>) {
  const { t } = useUiLocale();
  const [isOpen, setOpen] = useState(false);
  const { title, tint, options, value } = choice;
  return (
    <>
      <AppNavigationRow
        icon={icon}
        tint={tint}
        title={title}
        value={options.find((option) => option.value === value)?.title}
        onPress={() => setOpen(true)}
      />
      <SettingsOptionSheet
        {...choice}
        open={isOpen}
        onClose={() => setOpen(false)}
        closeLabel={t('settings.close')}
      />
    </>
  );
}
