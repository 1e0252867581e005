import { useCantoneseChoice } from '../../../auth/session/useCantoneseChoice';
import type { CantoneseContentPreference } from '../../../core/cantonesePreference';
import { getAppConfig } from '../../../core/edition';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AudioLines, Languages, MessageCircle } from '../../../ui/icons';
import { AppInfoRow } from '../../../ui/settings/AppInfoRow';
import { AppSectionTitle } from '../../../ui/settings/AppSectionTitle';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { toast } from '../../../ui/toasts';
import { ChoiceRow } from './ChoiceRow';
import { CANTONESE_DIALECT_OPTIONS, CANTONESE_SCRIPT_OPTIONS, inWords } from './settingsOptions';

/** Only the Cantonese edition has a choice of characters and wording. */
export function CantoneseSettings() {
  const { t } = useUiLocale();
  const tint = getAppConfig().accent;
  const { preference, choose: change } = useCantoneseChoice();
  const choose = (next: Partial<CantoneseContentPreference>) => {
    change(next);
    toast.success(t('settings.cantoneseUpdated'));
  };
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
