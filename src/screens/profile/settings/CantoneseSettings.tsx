import { useQueryClient } from '@tanstack/react-query';
import { chooseCantoneseContent } from '../../../auth/session/cantoneseSync';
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
import { AppSectionTitle } from '../../../ui/settings/AppSectionTitle';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { toast } from '../../../ui/toasts';
import { ChoiceRow } from './ChoiceRow';
import { CANTONESE_DIALECT_OPTIONS, CANTONESE_SCRIPT_OPTIONS, inWords } from './settingsOptions';

function useChoice() {
  const { t } = useUiLocale();
  const client = useQueryClient();
  const preference = useCantoneseContentPreference();
  const isSignedIn = useLearner(({ status }) => status === 'authenticated');

  async function tellAccount(next: CantoneseContentPreference): Promise<void> {
    const isKnown = await chooseCantoneseContent(next).catch(() => false);
    // Asked before, the server would answer in the former form.
    if (isKnown) void client.invalidateQueries();
    else toast.info(t('settings.cantoneseSyncLater'));
  }
  function choose(change: Partial<CantoneseContentPreference>): void {
    const next = { ...preference, ...change };
    if (isSignedIn) void tellAccount(next);
    else setCantoneseContentPreference(next);
    toast.success(t('settings.cantoneseUpdated'));
  }
  return { preference, choose };
}

/** Only the Cantonese edition has a choice of characters and wording. */
export function CantoneseSettings() {
  const { t } = useUiLocale();
  const tint = getAppConfig().accent;
  const { preference, choose } = useChoice();
  return (
    <>
      <AppSectionTitle title={t('settings.cantonese')} />
      <AppSettingGroup radius={20}>
        <ChoiceRow
          icon={Languages}
          tint={tint}
          title={t('settings.script')}
          subtitle={t('settings.scriptMeta')}
          options={inWords(CANTONESE_SCRIPT_OPTIONS, t)}
          value={preference.script}
          heightPercent={34}
          onSelect={(script) => choose({ script })}
        />
        <AppSettingDivider />
        <ChoiceRow
          icon={MessageCircle}
          tint={tint}
          title={t('settings.dialect')}
          subtitle={t('settings.dialectMeta')}
          options={inWords(CANTONESE_DIALECT_OPTIONS, t)}
          value={preference.dialect}
          heightPercent={34}
          onSelect={(dialect) => choose({ dialect })}
        />
        <AppSettingDivider />
        <AppInfoRow
          icon={AudioLines}
          tint={tint}
          title={t('settings.voiceSource')}
          value={t('settings.hkCantonese')}
        />
      </AppSettingGroup>
    </>
  );
}
