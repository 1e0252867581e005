import { View } from 'react-native';
import { useUserId } from '../../../core/queries/useUserId';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Info } from '../../../ui/icons';
import { AppSheetTip } from '../../../ui/sheet/AppSheetTip';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Says that the figures on the page are examples. Guests see them, and must not take them for their own. */
export function GuestExample() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const isGuest = useUserId() === '';
  // The tip is transparent, and here it lies over a picture.
  return isGuest ? (
    <View style={{ borderRadius: 14, backgroundColor: colors.paper }}>
      <AppSheetTip icon={Info} tone="amber" text={t('profile.guestExample')} />
    </View>
  ) : null;
}
