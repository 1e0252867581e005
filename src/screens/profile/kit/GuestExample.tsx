import { View } from 'react-native';
import { useUserId } from '../../../core/queries/useUserId';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Info } from '../../../ui/icons';
import { AppSheetTip } from '../../../ui/sheet/AppSheetTip';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Without an account a page shows figures that tell what it is for: nobody may take them for their own. */
export function GuestExample() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const isGuest = useUserId() === '';
  // The tip lets through what is behind it, and here that is a picture.
  return isGuest ? (
    <View style={{ borderRadius: 14, backgroundColor: colors.paper }}>
      <AppSheetTip icon={Info} tone="amber" text={t('profile.guestExample')} />
    </View>
  ) : null;
}
