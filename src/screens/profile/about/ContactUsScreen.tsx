import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../core/device/haptics';
import { useUiLocale } from '../../../i18n/uiLocale';
import { SUPPORT_EMAIL, WEB_ORIGIN } from '../../../platform/buildSettings';
import { openLink } from '../../../platform/systemLinks';
import { Building2, Globe, Mail } from '../../../ui/icons';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { AppInfoRow } from '../../../ui/settings/AppInfoRow';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppNoticeStrip } from '../../../ui/settings/AppNoticeStrip';
import { AppSectionTitle } from '../../../ui/settings/AppSectionTitle';
import { useNotice } from '../kit/useNotice';
import { FeedbackForm, type Notice } from './FeedbackForm';
import { useOperator } from './operator';
import { RowGroup } from './RowGroup';

interface Props {
  /** Given when the page stands in a sheet, which has its own title. */
  onClose?: () => void;
}

export function ContactUsScreen({ onClose }: Props) {
  const { t } = useUiLocale();
  const operator = useOperator();
  const { notice, tell, scrollRef } = useNotice<Notice>();

  const opens = (address: string) => () => {
    haptics.selection();
    openLink(address).catch(() => tell({ message: t('profile.cannotOpenLink'), isError: true }));
  };
  const channels = [
    {
      icon: Mail,
      title: t('profile.supportEmail'),
      value: operator.email,
      address: `mailto:${SUPPORT_EMAIL}`,
    },
    { icon: Globe, title: t('profile.officialSite'), value: operator.website, address: WEB_ORIGIN },
  ];
  return (
    <Screen
      header={onClose ? undefined : <ProfileSubpageHeader title={t('profile.contact')} />}
      scrollRef={scrollRef}
      contentStyle={onClose ? styles.sheet : styles.page}
    >
      <View style={styles.sections}>
        {notice && <AppNoticeStrip {...notice} />}
        <AppSectionTitle title={t('profile.feedback')} />
        <FeedbackForm tell={tell} />
        <RowGroup title={t('profile.contactChannels')}>
          {channels.map(({ address, ...row }) =>
            operator.isReal ? (
              <AppNavigationRow key={row.title} {...row} onPress={opens(address)} />
            ) : (
              <AppInfoRow key={row.title} {...row} />
            ),
          )}
          <AppInfoRow icon={Building2} title={t('profile.operator')} value={operator.name} />
        </RowGroup>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 28 },
  sheet: { paddingTop: 4, paddingHorizontal: 20, paddingBottom: 28 },
  sections: { gap: 14 },
});
