import { useState } from 'react';
import { View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Info } from '../icons';
import { Select } from '../Select';
import { AppSheetCardGroup } from '../sheet/AppSheetCardGroup';
import { AppSheetChip } from '../sheet/AppSheetChip';
import { AppSheetRadioRow } from '../sheet/AppSheetRadioRow';
import { AppSheetRowDivider } from '../sheet/AppSheetRowDivider';
import { AppSheetSectionHeader } from '../sheet/AppSheetSectionHeader';
import { AppSheetSegment } from '../sheet/AppSheetSegment';
import { AppSheetStepper } from '../sheet/AppSheetStepper';
import { AppSheetTip } from '../sheet/AppSheetTip';
import { AppSheetToggleRow } from '../sheet/AppSheetToggleRow';

/** One of each row and control that sheets are built from. */
export function SheetKitSample() {
  const { t } = useUiLocale();
  const [theme, setTheme] = useState('system');
  const [reminds, setReminds] = useState(true);
  const [hour, setHour] = useState(20);
  const [language, setLanguage] = useState('zh');
  const themes = [
    { value: 'system', label: t('settings.themeSystem') },
    { value: 'light', label: t('settings.themeLight') },
    { value: 'dark', label: t('settings.themeDark') },
  ];
  return (
    <View style={{ gap: 10 }}>
      <AppSheetSectionHeader title={t('settings.preferences')} meta="1/3" />
      <AppSheetCardGroup>
        <AppSheetSegment title={t('settings.theme')} options={themes} value={theme} onChange={setTheme} />
        <AppSheetRowDivider leading={14} />
        <AppSheetToggleRow
          title={t('settings.reminder')}
          subtitle={t('settings.reminderSheetMeta')}
          value={reminds}
          onChange={setReminds}
        />
        <AppSheetRowDivider leading={14} />
        <AppSheetToggleRow title={t('settings.haptics')} value={false} disabled onChange={() => {}} />
        <AppSheetRowDivider leading={14} />
        <AppSheetStepper
          title={t('settings.reminderTime')}
          valueText={`${hour}:00`}
          canDecrease={hour > 18}
          canIncrease={hour < 22}
          onDecrease={() => setHour(hour - 1)}
          onIncrease={() => setHour(hour + 1)}
          decreaseLabel={t('common.previous')}
          increaseLabel={t('common.next')}
        />
      </AppSheetCardGroup>

      <AppSheetSectionHeader title={t('settings.locale')} />
      <AppSheetCardGroup>
        <AppSheetRadioRow
          title={t('settings.localeZh')}
          subtitle={t('settings.localeZhMeta')}
          selected={language === 'zh'}
          onPress={() => setLanguage('zh')}
        />
        <AppSheetRowDivider leading={14} />
        <AppSheetRadioRow
          title={t('settings.localeEn')}
          tag="A+"
          selected={language === 'en'}
          onPress={() => setLanguage('en')}
        />
      </AppSheetCardGroup>

      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {themes.map(({ value, label }) => (
          <AppSheetChip
            key={value}
            title={label}
            selected={value === theme}
            onPress={() => setTheme(value)}
          />
        ))}
      </View>
      <Select title={t('settings.theme')} options={themes} value={theme} onChange={setTheme} />
      <AppSheetTip icon={Info} text={t('settings.scriptMeta')} />
      <AppSheetTip icon={Info} tone="amber" text={t('settings.reminderDenied')} />
      <AppSheetTip icon={Info} tone="plain" text={t('settings.dialectMeta')} />
    </View>
  );
}
