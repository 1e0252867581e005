import { StyleSheet } from 'react-native';
import { getAppConfig } from '../../core/edition';
import { editionName } from '../../i18n/editionName';
import { useUiLocale } from '../../i18n/uiLocale';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';

/** The edition's name, and what it promises. */
export function LaunchBrand() {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <>
      <Text style={[styles.name, { color: colors.ink }]}>{editionName(locale)}</Text>
      <Text style={[styles.tagline, { color: colors.ink3 }]}>
        {t(`auth.launch.tagline.${getAppConfig().variant}`)}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  name: { fontFamily: fonts.uiBold, fontSize: 26, lineHeight: 34 },
  tagline: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
