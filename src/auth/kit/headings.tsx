import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { editionName } from '../../i18n/editionName';
import { useUiLocale } from '../../i18n/uiLocale';
import { BrandSeal } from '../../ui/BrandSeal';
import { Text } from '../../ui/Text';
import { authToken } from './authMetrics';
import { useAuthTheme } from './useAuthTheme';

/** The edition's name in the upper corner of a page. */
export function AuthTopBar({ trailing }: { trailing?: ReactNode }) {
  const { locale } = useUiLocale();
  const { colors, fonts } = useAuthTheme();
  return (
    <View style={styles.topBar}>
      <View style={styles.brand}>
        <BrandSeal size={34} radius={10} />
        <Text style={[styles.brandName, { fontFamily: fonts.uiBold, color: colors.ink }]}>
          {editionName(locale)}
        </Text>
      </View>
      {trailing}
    </View>
  );
}

interface TitleProps {
  title: string;
  subtitle: string;
}

export function AuthGreeting({ title, subtitle }: TitleProps) {
  const { colors, fonts } = useAuthTheme();
  return (
    <View style={styles.greeting}>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        style={[styles.greetingTitle, { fontFamily: fonts.contentBlack || fonts.uiBold, color: colors.ink }]}
      >
        {title}
      </Text>
      <Text style={[styles.greetingText, { color: colors.ink2 }]}>{subtitle}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  topBar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  brandName: { fontSize: 14, fontWeight: '900', letterSpacing: -0.1 },
  greeting: { marginTop: authToken.greetingTop, marginHorizontal: 4, gap: 6 },
  greetingTitle: {
    fontSize: authToken.greetingSize,
    lineHeight: authToken.greetingLineHeight,
    fontWeight: '900',
    letterSpacing: 1,
  },
  // Beside the moon of the night picture.
  greetingText: { maxWidth: '68%', fontSize: 13, lineHeight: 18, fontWeight: '600' },
});
