import { StyleSheet, View } from 'react-native';
import { getAppConfig } from '../core/edition';
import { editionName } from '../i18n/editionName';
import { useUiLocale } from '../i18n/uiLocale';
import { BrandSeal } from './BrandSeal';
import { Text } from './Text';
import { ThemeToggleButton } from './ThemeToggleButton';
import { useAppTheme } from './theme/useAppTheme';

export function BrandHeader() {
  const { colors } = useAppTheme();
  const { locale } = useUiLocale();
  const { languageCode } = getAppConfig();
  return (
    <View style={styles.row}>
      <BrandSeal />
      <View style={{ flex: 1, minWidth: 0 }}>
        <Text role="heading" style={[styles.name, { color: colors.ink }]}>
          {editionName(locale)}
        </Text>
        <Text
          style={[styles.brand, { color: colors.ink3 }]}
        >{`NORVAWORD · ${languageCode.toUpperCase()}`}</Text>
      </View>
      <ThemeToggleButton />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 4, paddingBottom: 6 },
  name: { fontSize: 18, fontWeight: '800', letterSpacing: -0.3 },
  brand: { fontSize: 11, fontWeight: '500', letterSpacing: 0.4 },
});
