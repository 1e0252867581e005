import { View } from 'react-native';
import { useUserId } from '../../../core/queries/useUserId';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Info } from '../../../ui/icons';
import { AppSheetTip } from '../../../ui/sheet/AppSheetTip';

/** Without an account a page shows figures that tell what it is for: nobody may take them for their own. */
export function GuestExample() {
  const { t } = useUiLocale();
  const isGuest = useUserId() === '';
  return isGuest ? (
    <View style={{ marginBottom: 14 }}>
      <AppSheetTip icon={Info} tone="amber" text={t('profile.guestExample')} />
    </View>
  ) : null;
}
