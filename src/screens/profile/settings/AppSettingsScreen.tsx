import { StyleSheet, View } from 'react-native';
import { getAppConfig } from '../../../core/edition';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { AppFootnote } from '../../../ui/settings/AppFootnote';
import { AppNoticeStrip } from '../../../ui/settings/AppNoticeStrip';
import { useOperator } from '../about/operator';
import { useNotice } from '../kit/useNotice';
import { AboutSection } from './AboutSection';
import { CantoneseSettings } from './CantoneseSettings';
import { PreferenceSection } from './PreferenceSection';
import type { SettingsNotice } from './useReminderSettings';

interface Props {
  /** Given when the screen stands in a sheet, which has its own title. */
  onClose?: () => void;
}

/** The settings of this device; each takes effect at once. */
export function AppSettingsScreen({ onClose }: Props) {
  const { t } = useUiLocale();
  const { notice, tell, scrollRef } = useNotice<SettingsNotice>();
  return (
    <Screen
      header={onClose ? undefined : <ProfileSubpageHeader title={t('settings.title')} />}
      scrollRef={scrollRef}
      contentStyle={onClose ? styles.sheet : styles.page}
    >
      <View style={styles.sections}>
        {notice && <AppNoticeStrip message={t(notice.message)} isError={notice.isError} />}
        <PreferenceSection tell={tell} onLeave={onClose} />
        {getAppConfig().variant === 'cantonese' && <CantoneseSettings />}
        <AboutSection tell={tell} />
        <AppFootnote text={useOperator().footnote} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 28 },
  sheet: { paddingTop: 4, paddingHorizontal: 20, paddingBottom: 28 },
  sections: { gap: 14 },
});
