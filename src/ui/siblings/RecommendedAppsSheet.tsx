/*
 * Shows the sibling editions as a grid of tiles in a sheet, and each tile leads to its edition in
 * the store. The list is read on each render; while it is empty, nothing is drawn. Showing the
 * sheet with at least one tile marks the editions as seen, which also tells the other users of
 * that state, such as the icon stack with its dot. The parent owns whether the sheet is open and
 * learns of a close through the callback.
 */
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { type AppConfig, getAppConfig } from '../../core/edition';
import { editionName } from '../../i18n/editionName';
import type { MessageKey } from '../../i18n/messages';
import { useUiLocale } from '../../i18n/uiLocale';
import { AppSheet } from '../AppSheet';
import { brandLogoSource } from '../BrandSeal';
import { ArrowDown } from '../icons';
import { AppSheetCardGroup } from '../sheet/AppSheetCardGroup';
import { Tap } from '../Tap';
import { Text } from '../Text';
import { hairline } from '../theme/scales';
import { useAppTheme } from '../theme/useAppTheme';
import { openSiblingApp, recommendedSiblings, useRecommendedAppsSeen } from './recommendedApps';

/**
 * The check against the language codes makes a new language without a tagline a compile error, and
 * so is a key that the messages do not have.
 */
const TAGLINES = {
  ja: 'study.taglineJa',
  en: 'study.taglineEn',
  kr: 'study.taglineKr',
  th: 'study.taglineTh',
  es: 'study.taglineEs',
  yue: 'study.taglineYue',
  fr: 'study.taglineFr',
  de: 'study.taglineDe',
  ru: 'study.taglineRu',
  vi: 'study.taglineVi',
} as const satisfies Record<AppConfig['languageCode'], MessageKey>;

/** The other editions, each with the way to its page in the store. */
export function RecommendedAppsSheet({ open, onClose }: { open: boolean; onClose(): void }) {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  const { languageCode } = getAppConfig();
  const { markSeen } = useRecommendedAppsSeen();
  const siblings = recommendedSiblings();
  // Being open is not enough: with an empty list nothing is on view, and nothing may be noted as
  // seen.
  const isShown = open && siblings.length > 0;
  // Marking writes to storage and calls the listeners of other components, which must not happen
  // during a render. The function is the same on every render, so the effect runs again only when
  // the sheet is shown or hidden.
  useEffect(() => {
    if (isShown) markSeen();
  }, [isShown, markSeen]);
  // This return has to stay below the hooks, which React needs in the same order on every render,
  // also when the list goes from empty to filled.
  if (siblings.length === 0) return null;
  return (
    <AppSheet
      open={open}
      onClose={onClose}
      heightPercent={58}
      title={t('study.recommendedApps')}
      subtitle={t('study.recommendedAppsSub', { name: editionName(locale) })}
      closeAccessibilityLabel={t('study.closeRecommended')}
    >
      <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
        <Text style={[styles.small, { color: colors.ink2 }]}>
          {t('study.usingLanguage', { language: t(`language.${languageCode}`) })}
        </Text>
        <AppSheetCardGroup style={styles.grid}>
          {siblings.map((edition) => (
            <SiblingTile key={edition.variant} edition={edition} />
          ))}
        </AppSheetCardGroup>
        <Text style={[styles.small, { color: colors.ink3 }]}>{t('study.recommendedNote')}</Text>
      </ScrollView>
    </AppSheet>
  );
}

/**
 * One edition of the grid. Badge and language line take the accent of that edition, not of the
 * running theme. The tagline goes into the hint alone, and the press can drop its promise because
 * opening the store swallows its own failures.
 */
function SiblingTile({ edition }: { edition: AppConfig }) {
  const { variant, languageCode, accent } = edition;
  const { t, locale } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  const name = editionName(locale, edition);
  return (
    <Tap
      label={t('study.viewAppA11y', { name })}
      hint={t(TAGLINES[languageCode])}
      onPress={() => void openSiblingApp(variant)}
      style={styles.tile}
      pressedStyle={[
        styles.pressed,
        { backgroundColor: isDark ? 'rgba(255,255,255,0.06)' : 'rgba(0,0,0,0.04)' },
      ]}
    >
      <View>
        <Image source={brandLogoSource(variant)} style={[styles.logo, { borderColor: colors.line }]} />
        <View
          style={[styles.badge, { backgroundColor: accent, borderColor: isDark ? '#22201D' : '#FFFFFF' }]}
        >
          <ArrowDown size={10} strokeWidth={3} color="#FFFFFF" />
        </View>
      </View>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        style={[styles.name, { color: colors.ink }]}
      >
        {name}
      </Text>
      <Text numberOfLines={1} style={[styles.small, { color: accent }]}>
        {t(`language.${languageCode}`)}
      </Text>
    </Tap>
  );
}

/**
 * Three tiles of 33.33 % just fit in a row; a gap between columns or a wider tile would push the
 * third to the next line.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 28, gap: 10 },
  small: { fontSize: 12, lineHeight: 17 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 6 },
  tile: { width: '33.33%', alignItems: 'center', gap: 3, paddingHorizontal: 6, paddingVertical: 10 },
  pressed: { transform: [{ scale: 0.96 }], borderRadius: 14 },
  logo: { width: 54, height: 54, borderRadius: 13, borderWidth: hairline },
  badge: {
    position: 'absolute',
    right: -5,
    bottom: -5,
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { maxWidth: '100%', marginTop: 4, fontSize: 13, lineHeight: 18, fontWeight: '700' },
});
