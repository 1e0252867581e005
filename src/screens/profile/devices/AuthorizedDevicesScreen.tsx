import { NavigationContext } from '@react-navigation/native';
import { Fragment, type ReactNode, use, useRef } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { appAlert } from '../../../ui/alerts';
import { RefreshCw, Smartphone } from '../../../ui/icons';
import { ProfileSubpageHeader } from '../../../ui/ProfileSubpageHeader';
import { Screen } from '../../../ui/Screen';
import { Spinner } from '../../../ui/Spinner';
import { AppFootnote } from '../../../ui/settings/AppFootnote';
import { AppListMetrics } from '../../../ui/settings/AppListMetrics';
import { AppNoticeStrip } from '../../../ui/settings/AppNoticeStrip';
import { AppSectionTitle } from '../../../ui/settings/AppSectionTitle';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { signOutNotice } from '../signOutNotice';
import { DeviceRow } from './DeviceRow';
import { currentPlatformLabel, type SignedInDevice } from './signedInDevice';
import { useDevices } from './useDevices';

const PLATFORM = { platform: currentPlatformLabel };

export function AuthorizedDevicesScreen() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const page = use(NavigationContext);
  const { list, error, isLoading, removing, load, remove } = useDevices();
  const isAsking = useRef(false);
  const count = list?.devices.length ?? 0;
  const counted = list?.limit
    ? t('profile.dev.authorizedN', { count, limit: list.limit })
    : t('profile.dev.authorizedCount', { count });

  async function askToRemove(device: SignedInDevice): Promise<void> {
    const [title, message, action] = device.isCurrent
      ? ([
          'profile.dev.signOutCurrentQ',
          'profile.dev.signOutCurrentMsg',
          'profile.dev.signOutCurrent',
        ] as const)
      : (['profile.dev.removeQ', 'profile.dev.removeMsg', 'profile.dev.remove'] as const);
    // What waits is sent first, and meanwhile the button keeps the focus: a second press asks nothing.
    if (isAsking.current) return;
    isAsking.current = true;
    const notice = device.isCurrent ? `\n\n${await signOutNotice()}` : '';
    isAsking.current = false;
    // On a silent line the learner may have gone on to another page.
    if (page?.isFocused() === false) return;
    appAlert(t(title), t(message) + notice, [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t(action), style: 'destructive', onPress: () => void remove(device) },
    ]);
  }

  return (
    <Screen
      header={<ProfileSubpageHeader title={t('profile.dev.title')} subtitle={list ? counted : undefined} />}
      contentStyle={{ paddingHorizontal: AppListMetrics.pageInset }}
      refreshControl={
        <RefreshControl
          refreshing={isLoading && list !== null}
          onRefresh={() => void load()}
          tintColor={colors.accent}
          colors={[colors.accent]}
        />
      }
    >
      <View style={{ gap: AppListMetrics.sectionSpacing }}>
        <AppNoticeStrip message={t('profile.dev.policyUnlimited', PLATFORM)} />
        {error && (
          <>
            <AppNoticeStrip isError message={error} />
            <ReloadButton disabled={isLoading} onPress={() => void load()} />
          </>
        )}
        {isLoading && !list && (
          <Centred text={t('profile.dev.loading')} color={colors.ink3}>
            <Spinner silent color={colors.accent} />
          </Centred>
        )}
        {list && count === 0 && (
          <AppSettingGroup radius={radius.contentCard}>
            <Centred text={t('profile.dev.empty', PLATFORM)} color={colors.ink2}>
              <Smartphone size={30} color={colors.inkFaint} />
            </Centred>
          </AppSettingGroup>
        )}
        {list && count > 0 && (
          <>
            <AppSectionTitle title={t('profile.dev.list')} />
            <AppSettingGroup radius={radius.contentCard}>
              {list.devices.map((device, i) => (
                <Fragment key={device.id}>
                  {i > 0 && <AppSettingDivider />}
                  <DeviceRow
                    device={device}
                    working={removing === device.id}
                    onPress={() => void askToRemove(device)}
                  />
                </Fragment>
              ))}
            </AppSettingGroup>
          </>
        )}
        <AppFootnote text={t('profile.dev.footnote')} />
      </View>
    </Screen>
  );
}

interface CentredProps {
  text: string;
  color: string;
  children: ReactNode;
}

const Centred = ({ text, color, children }: CentredProps) => (
  <View style={styles.centred}>
    {children}
    <Text live="status" style={[styles.centredText, { color }]}>
      {text}
    </Text>
  </View>
);

function ReloadButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  return (
    <Tap
      disabled={disabled}
      room={5}
      onPress={onPress}
      style={[styles.reload, { backgroundColor: colors.accent }]}
    >
      <RefreshCw size={13} strokeWidth={2.6} color={colors.onAccent} />
      <Text style={{ fontFamily: fonts.uiBold, fontSize: 13, color: colors.onAccent }}>
        {t('profile.dev.reload')}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', gap: 10, paddingVertical: 28, paddingHorizontal: 16 },
  centredText: { fontSize: 14, lineHeight: 20, fontWeight: '700', textAlign: 'center' },
  reload: {
    height: 38,
    borderRadius: 19,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
});
