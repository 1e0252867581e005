import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { AppSheet } from '../AppSheet';
import { appAlert } from '../alerts';
import { Bell, CircleCheck, Info, List, Palette, Trash2 } from '../icons';
import { LongList } from '../LongList';
import { SuccessMark } from '../SuccessMark';
import { AppNavigationRow } from '../settings/AppNavigationRow';
import { AppSectionTitle } from '../settings/AppSectionTitle';
import { AppSettingDivider } from '../settings/AppSettingDivider';
import { AppSettingGroup } from '../settings/AppSettingGroup';
import { AppSheetFooter } from '../sheet/AppSheetFooter';
import { AppSheetRadioRow } from '../sheet/AppSheetRadioRow';
import { toast } from '../toasts';
import { SettingsSample } from './SettingsSample';
import { SheetKitSample } from './SheetKitSample';

const ROWS = Array.from({ length: 2000 }, (_, at) => String(at + 1));

/** Everything that lies over the screens, and the rows that its sheets and the settings pages are made of. */
export function LayersSection() {
  const { t } = useUiLocale();
  const [sheet, setSheet] = useState(false);
  const [list, setList] = useState(false);
  // While it saves, the sheet refuses to close.
  const [saving, setSaving] = useState(false);

  const alerts = {
    notice: () => appAlert(t('settings.upToDate')),
    question: () =>
      appAlert(t('settings.clearCacheConfirm'), t('settings.clearCacheMessage'), [
        { text: t('common.cancel'), style: 'cancel' },
        {
          text: t('common.delete'),
          style: 'destructive',
          onPress: () => toast.success(t('settings.cacheCleared')),
        },
      ]),
    choice: () =>
      appAlert(t('settings.update.title'), t('settings.update.genericNote'), [
        { text: t('settings.update.skip'), style: 'cancel' },
        { text: t('settings.update.viewNotes') },
        { text: t('settings.update.now') },
      ]),
  };

  return (
    <View style={{ gap: 14 }}>
      <AppSectionTitle title="AppSheet, appAlert, toast" />
      <AppSettingGroup>
        <AppNavigationRow icon={Palette} title={t('settings.title')} onPress={() => setSheet(true)} />
        <AppSettingDivider />
        <AppNavigationRow icon={List} title="LongList" value="2000" onPress={() => setList(true)} />
        <AppSettingDivider />
        <AppNavigationRow icon={Info} title={t('settings.checkUpdate')} onPress={alerts.notice} />
        <AppSettingDivider />
        <AppNavigationRow icon={Bell} title={t('settings.update.title')} onPress={alerts.choice} />
        <AppSettingDivider />
        <AppNavigationRow
          icon={Trash2}
          title={t('settings.clearCache')}
          destructive
          onPress={alerts.question}
        />
        <AppSettingDivider />
        <AppNavigationRow
          icon={CircleCheck}
          title="toast"
          onPress={() => {
            toast.success(t('settings.cacheCleared'));
            toast.error(t('common.loadFailed'));
            toast.info(t('settings.reminderDenied'));
            toast.celebrate(t('settings.cantoneseUpdated'));
          }}
        />
      </AppSettingGroup>
      <SuccessMark />
      <SettingsSample />

      <AppSheet
        open={sheet}
        onClose={() => setSheet(saving)}
        title={t('settings.title')}
        subtitle={t('settings.themeMeta')}
      >
        <ScrollView contentContainerStyle={{ paddingHorizontal: 20, paddingVertical: 8 }}>
          <SheetKitSample />
        </ScrollView>
        <AppSheetFooter
          title={t('common.save')}
          busy={saving}
          onPress={() => setSaving(true)}
          secondaryTitle={saving ? t('common.cancel') : t('settings.clearCache')}
          onSecondary={saving ? () => setSaving(false) : alerts.question}
          note={t('settings.reminderHint')}
        />
      </AppSheet>
      <AppSheet open={list} onClose={() => setList(false)} title="LongList">
        <LongList
          data={ROWS}
          keyExtractor={(row) => row}
          renderItem={({ item }) => <AppSheetRadioRow title={item} selected={false} onPress={() => {}} />}
        />
      </AppSheet>
    </View>
  );
}
