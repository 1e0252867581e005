import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../i18n/uiLocale';
import { GradientPill } from '../../ui/GradientPill';
import { Sprout } from '../../ui/icons';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** Stands in for a screen that no feature draws yet, and leads back. */
export function NotBuiltYet() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        paddingHorizontal: 32,
        paddingTop: top + 24,
        paddingBottom: bottom + 120,
      }}
    >
      <View
        style={{
          width: 88,
          height: 88,
          borderRadius: 30,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.accentSoft,
        }}
      >
        <Sprout size={38} strokeWidth={1.7} color={colors.accentInk} />
      </View>
      <Text
        accessibilityRole="header"
        style={{ marginTop: 22, color: colors.ink, fontFamily: fonts.uiBold, fontSize: 20, lineHeight: 28 }}
      >
        {t('shell.notBuilt.title')}
      </Text>
      <Text
        style={{
          marginTop: 8,
          maxWidth: 320,
          fontSize: 14,
          lineHeight: 22,
          textAlign: 'center',
          color: colors.ink2,
        }}
      >
        {t('shell.notBuilt.body')}
      </Text>
      {navigation.canGoBack() && (
        <View style={{ marginTop: 24, minWidth: 160 }}>
          <GradientPill label={t('common.back')} onPress={navigation.goBack} />
        </View>
      )}
    </View>
  );
}
