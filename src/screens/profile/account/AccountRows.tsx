import { useNavigation } from '@react-navigation/native';
import { useAuth } from '../../../auth/useAuth';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Hash, KeyRound, LogOut, Mail, Phone, Smartphone, Trash2, UserPlus } from '../../../ui/icons';
import { AppInfoRow } from '../../../ui/settings/AppInfoRow';
import { AppNavigationRow } from '../../../ui/settings/AppNavigationRow';
import { AppSettingDivider } from '../../../ui/settings/AppSettingDivider';
import { AppSettingGroup } from '../../../ui/settings/AppSettingGroup';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { deviceLimitUnlimited } from '../devices/signedInDevice';
import type { AccountSettings } from './useAccountSettings';

interface CredentialProps {
  account: AccountSettings;
  onEmail: () => void;
  onPassword: () => void;
}

/** How the learner can be found and get in. */
export function CredentialRows({ account, onEmail, onPassword }: CredentialProps) {
  const { t } = useUiLocale();
  const { user, hasPassword } = account;
  const isUnknown = hasPassword === undefined;
  const passwordValue = isUnknown ? t('profile.reading') : hasPassword ? undefined : t('profile.unset');
  return (
    <AppSettingGroup>
      {user?.phone && (
        <>
          <AppInfoRow icon={Phone} title={t('profile.phone')} value={user.phone} />
          <AppSettingDivider />
        </>
      )}
      <AppNavigationRow
        icon={Mail}
        title={t(user?.email ? 'profile.email' : 'profile.bindEmail')}
        value={user?.email || t('profile.unbound')}
        disabled={isUnknown}
        dimmed={isUnknown}
        onPress={onEmail}
      />
      <AppSettingDivider />
      <AppInfoRow icon={Hash} title={t('profile.accountId')} value={user?.id ?? '—'} />
      <AppSettingDivider />
      <AppNavigationRow
        icon={KeyRound}
        title={t(hasPassword === false ? 'profile.setPassword' : 'profile.changePassword')}
        value={passwordValue}
        disabled={isUnknown}
        dimmed={isUnknown}
        onPress={onPassword}
      />
    </AppSettingGroup>
  );
}

/** Where else the learner is signed in, and the ways out. */
export function SessionRows({ account }: { account: AccountSettings }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { requestLoginFromGuest } = useAuth();
  const navigation = useNavigation();
  const { isGuest, isDeleting, isPreparing, askToSignOut, askToDelete } = account;
  if (isGuest) {
    const title = t('profile.loginOrRegister');
    return (
      <AppSettingGroup>
        <AppNavigationRow icon={UserPlus} title={title} onPress={requestLoginFromGuest} />
      </AppSettingGroup>
    );
  }
  return (
    <AppSettingGroup>
      <AppNavigationRow
        icon={Smartphone}
        title={t('profile.account.devices')}
        value={t(
          deviceLimitUnlimited ? 'profile.account.devicesMetaUnlimited' : 'profile.account.devicesMeta',
        )}
        onPress={() => navigation.navigate('AuthorizedDevices')}
      />
      <AppSettingDivider />
      <AppNavigationRow
        icon={LogOut}
        tint={colors.amber}
        title={t('profile.signOut')}
        value={isPreparing ? t('profile.syncing') : undefined}
        onPress={() => void askToSignOut()}
      />
      <AppSettingDivider />
      <AppNavigationRow
        destructive
        icon={Trash2}
        title={t(isDeleting ? 'profile.deletingAccount' : 'profile.deleteAccount')}
        showsChevron={!isDeleting}
        disabled={isDeleting}
        onPress={askToDelete}
      />
    </AppSettingGroup>
  );
}
