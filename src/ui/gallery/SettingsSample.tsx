import { useState } from 'react';
import { View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { Bell, Globe, Info, Lock, Palette, Volume2 } from '../icons';
import { AppFootnote } from '../settings/AppFootnote';
import { AppInfoRow } from '../settings/AppInfoRow';
import { AppMultilineField } from '../settings/AppMultilineField';
import { AppNavigationRow } from '../settings/AppNavigationRow';
import { AppNoticeStrip } from '../settings/AppNoticeStrip';
import { AppSectionTitle } from '../settings/AppSectionTitle';
import { AppSettingDivider } from '../settings/AppSettingDivider';
import { AppSettingGroup } from '../settings/AppSettingGroup';
import { AppTextFieldRow } from '../settings/AppTextFieldRow';
import { AppToggleRow } from '../settings/AppToggleRow';

/** A settings page with every kind of row. */
export function SettingsSample() {
  const { t } = useUiLocale();
  const [reminds, setReminds] = useState(true);
  const [password, setPassword] = useState('');
  const [note, setNote] = useState('');
  return (
    <View style={{ gap: 14 }}>
      <AppSectionTitle title={t('settings.preferences')} />
      <AppSettingGroup>
        <AppNavigationRow
          icon={Palette}
          title={t('settings.theme')}
          value={t('settings.themeSystem')}
          onPress={() => {}}
        />
        <AppSettingDivider />
        <AppNavigationRow
          icon={Globe}
          title={t('settings.locale')}
          detail={t('settings.localeMeta')}
          onPress={() => {}}
        />
        <AppSettingDivider />
        <AppToggleRow icon={Bell} title={t('settings.reminder')} value={reminds} onChange={setReminds} />
        <AppSettingDivider />
        <AppToggleRow icon={Volume2} title={t('settings.haptics')} value disabled onChange={() => {}} />
        <AppSettingDivider />
        <AppInfoRow icon={Info} title={t('settings.version')} value="1.2.1" />
        <AppSettingDivider />
        <AppTextFieldRow
          icon={Lock}
          label={t('auth.login.password')}
          placeholder={t('common.optional')}
          value={password}
          onChangeText={setPassword}
          secure
          revealLabels={[t('auth.login.showPassword'), t('auth.login.hidePassword')]}
        />
      </AppSettingGroup>
      <AppFootnote text={t('settings.reminderHint')} />
      <AppMultilineField
        label={t('common.edit')}
        placeholder={t('common.optional')}
        value={note}
        onChangeText={setNote}
      />
      <AppNoticeStrip message={t('settings.cacheCleared')} />
      <AppNoticeStrip message={t('common.loadFailed')} isError />
    </View>
  );
}
