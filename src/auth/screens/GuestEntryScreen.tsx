import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getAppConfig } from '../../core/edition';
import { useUiLocale } from '../../i18n/uiLocale';
import { BrandSeal } from '../../ui/BrandSeal';
import { GradientPill } from '../../ui/GradientPill';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useAuth } from '../useAuth';

/** Signing in is not possible yet; looking around is. */
export function GuestEntryScreen() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const { enterGuestBrowsing } = useAuth();
  return (
    <View style={[styles.page, { paddingBottom: bottom + 40 }]}>
      <View style={styles.middle}>
        <BrandSeal size={88} radius={26} />
        <Text accessibilityRole="header" style={[styles.name, { color: colors.ink }]}>
          {getAppConfig().displayName}
        </Text>
        <Text style={[styles.hint, { color: colors.ink2 }]}>{t('shell.signInSoon')}</Text>
      </View>
      <GradientPill label={t('auth.guest')} onPress={enterGuestBrowsing} />
      <Text style={[styles.hint, { color: colors.ink3 }]}>{t('auth.guest.hint')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 28, gap: 12 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  name: { fontFamily: fonts.uiBold, fontSize: 26, lineHeight: 34, marginTop: 8 },
  hint: { fontSize: 13.5, lineHeight: 21, textAlign: 'center' },
});
