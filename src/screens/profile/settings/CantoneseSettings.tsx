import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { chooseCantoneseContent } from '../../../auth/cantoneseSync';
import {
  type CantoneseContentPreference,
  setCantoneseContentPreference,
  useCantoneseContentPreference,
} from '../../../core/cantonesePreference';
import { getAppConfig } from '../../../core/edition';
import { useLearner } from '../../../core/learner';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AudioLines, Languages, MessageCircle } from '../../../ui/icons';
import { AppInfoRow } from '../../../ui/settings/AppInfoRow';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppSectionTitle } from '../../../ui/settings/AppSectionTitle';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { toast } from '../../../ui/toasts';
import { SettingsOptionSheet } from './SettingsOptionSheet';
import { CANTONESE_DIALECT_OPTIONS, CANTONESE_SCRIPT_OPTIONS, inWords } from './settingsOptions';

function useChoice() {
  const { t } = useUiLocale();
  const client = useQueryClient();
  const preference = useCantoneseContentPreference();
  const isSignedIn = useLearner(({ status }) => status === 'authenticated');

  async function tellAccount(next: CantoneseContentPreference): Promise<void> {
    const isKnown = await chooseCantoneseContent(next).catch(() => false);
    if (!isKnown) toast.info(t('settings.cantoneseSyncLater'));
  }
  function choose(change: Partial<CantoneseContentPreference>): void {
    const next = { ...preference, ...change };
    if (isSignedIn) void tellAccount(next);
    else setCantoneseContentPreference(next);
    void client.invalidateQueries();
    toast.success(t('settings.cantoneseUpdated'));
  }
  return { preference, choose };
}

/** Only the Cantonese edition has a choice of characters and wording. */
export function CantoneseSettings() {
  const { t } = useUiLocale();
  const tint = getAppConfig().accent;
  const { preference, choose } = useChoice();
  const [open, setOpen] = useState<'script' | 'dialect' | null>(null);
  const close = () => setOpen(null);
  const { script, dialect } = preference;
  const scripts = inWords(CANTONESE_SCRIPT_OPTIONS, t);
  const dialects = inWords(CANTONESE_DIALECT_OPTIONS, t);

  return (
    <>
      <AppSectionTitle title={t('settings.cantonese')} />
      <AppSettingGroup radius={20}>
        <AppNavigationRow
          icon={Languages}
          tint={tint}
          title={t('settings.script')}
          value={scripts.find(({ value }) => value === script)?.title}
          onPress={() => setOpen('script')}
        />
        <AppSettingDivider />
        <AppNavigationRow
          icon={MessageCircle}
          tint={tint}
          title={t('settings.dialect')}
          value={dialects.find(({ value }) => value === dialect)?.title}
          onPress={() => setOpen('dialect')}
        />
        <AppSettingDivider />
        <AppInfoRow
          icon={AudioLines}
          tint={tint}
          title={t('settings.voiceSource')}
          value={t('settings.hkCantonese')}
        />
      </AppSettingGroup>
      <SettingsOptionSheet
        open={open === 'script'}
        onClose={close}
        title={t('settings.script')}
        subtitle={t('settings.scriptMeta')}
        closeLabel={t('settings.close')}
        options={scripts}
        value={script}
        tint={tint}
        heightPercent={34}
        onSelect={(next) => choose({ script: next })}
      />
      <SettingsOptionSheet
        open={open === 'dialect'}
        onClose={close}
        title={t('settings.dialect')}
        subtitle={t('settings.dialectMeta')}
        closeLabel={t('settings.close')}
        options={dialects}
        value={dialect}
        tint={tint}
        heightPercent={34}
        onSelect={(next) => choose({ dialect: next })}
      />
    </>
  );
}
