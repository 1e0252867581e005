import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { editionName } from '../../i18n/editionName';
import { useUiLocale } from '../../i18n/uiLocale';
import { BrandSeal } from '../../ui/BrandSeal';
import { Text } from '../../ui/Text';
import { radius } from '../../ui/theme/scales';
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

/** A page's opening words in the middle, with a note as if by hand. */
export function AuthIntro({ title, subtitle, note }: TitleProps & { note?: string }) {
  const { colors, fonts } = useAuthTheme();
  return (
    <View style={styles.intro}>
      <View style={[styles.bar, { backgroundColor: colors.accent }]} />
      <Text role="heading" style={[styles.introTitle, { color: colors.ink }]}>
        {title}
      </Text>
      <Text style={[styles.introText, { color: colors.ink3 }]}>{subtitle}</Text>
      {note && <Text style={[styles.note, { fontFamily: fonts.hand, color: colors.accentInk }]}>{note}</Text>}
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
  greetingText: { fontSize: 13, lineHeight: 18, fontWeight: '600' },
  intro: { marginTop: 42, alignItems: 'center' },
  bar: { width: 22, height: 3, borderRadius: radius.pill, marginBottom: 14 },
  introTitle: { fontSize: 27, lineHeight: 34, fontWeight: '900', letterSpacing: -0.5 },
  introText: { marginTop: 6, fontSize: 13, lineHeight: 20, fontWeight: '500', textAlign: 'center' },
  note: { marginTop: 10, fontSize: 15, transform: [{ rotate: '-2deg' }] },
});
