/*
 * Brings in the logo, the greeting and the buttons one after the other and leaves it to the two
 * callbacks where to go next. The logo starts at 150 ms, the greeting at 450 ms and the buttons at
 * 800 ms, each with its own value. Reduced motion puts them in place at once and leaves out the
 * drifting letters. The entrances read that setting only on mounting, while the breath and the
 * letters also follow a later change.
 */
import { Animated, Easing, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { editionName } from '../../../i18n/editionName';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BrandSeal } from '../../../ui/BrandSeal';
import { useReducedMotion } from '../../../ui/motion';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { TourPrimaryButton } from '../tour/TourPrimaryButton';
import { between, useRun } from '../useRun';
import { DriftingLetters } from './DriftingLetters';
import { useBreath } from './useBreath';
import { useSpringIn } from './useSpringIn';

interface Props {
  onStart: () => void;
  onSkipIntro: () => void;
}

/** Greets a new learner with the logo and the script of the edition. */
export function OnboardingWelcome({ onStart, onSkipIntro }: Props) {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  // A tenth of it is the space above the logo, but at least 24: a height of 844 gives 84.4, and
  // 200 gives 24 instead of 20.
  const { height } = useWindowDimensions();
  const still = useReducedMotion();
  // With a mass of 1, a spring of stiffness 140 stops overshooting at a damping of about 23.7, so
  // 12 lets the logo grow past its size before it settles.
  const logo = useSpringIn({ delay: 150, damping: 12, stiffness: 140, still });
  // Begins on mounting, not after the spring. The two scales are multiplied, so neither movement
  // has to wait for the other. Both values must use the same driver to be joined like this, and
  // both hooks take NATIVE_DRIVER.
  const breath = useBreath(2000, still);
  // A new function at each drawing, but this does not restart the runs, as useRun starts again
  // only when `again` changes.
  const easing = Easing.inOut(Easing.ease);
  const copy = useRun({ duration: 600, delay: 450, easing, still });
  // Starts while the greeting is still rising, which ends at 1050 ms; this one ends at 1400 ms.
  const footer = useRun({ duration: 600, delay: 800, easing, still });
  // One value drives both the fading and the way, so they cannot drift apart: at 0.5 the block is
  // half visible and 9 below its place. At 1, which is also the value without movement, it is
  // opaque and in place.
  const rising = (value: Animated.Value) => ({
    opacity: value,
    transform: [{ translateY: between(value, 18, 0) }],
  });
  // The letters come before the scroll view so that they lie behind it.
  return (
    <View style={{ flex: 1 }}>
      {!still && <DriftingLetters />}
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <View style={[styles.top, { paddingTop: Math.max(24, height * 0.1) }]}>
          <Animated.View
            style={{
              opacity: logo.opacity,
              transform: [{ scale: Animated.multiply(logo.scale, between(breath, 1, 1.04)) }],
            }}
          >
            <BrandSeal size={112} radius={28} />
          </Animated.View>
          <Animated.View style={[styles.copy, rising(copy)]}>
            <Text style={[styles.brand, { color: colors.accentInk }]}>
              {editionName(locale).toUpperCase()}
            </Text>
            <Text role="heading" style={[styles.title, { color: colors.ink }]}>
              {t('onboarding.tour.welcomeTitle', { language: t(`language.${getLearningLanguage()}`) })}
            </Text>
          </Animated.View>
        </View>
        <Animated.View style={[styles.footer, rising(footer)]}>
          <Text style={[styles.lead, { color: colors.ink2 }]}>{t('onboarding.tour.welcomeLead')}</Text>
          <TourPrimaryButton label={t('onboarding.tour.start')} onPress={onStart} />
          <Tap onPress={onSkipIntro} style={styles.skip}>
            <Text style={[styles.skipLabel, { color: colors.ink2 }]}>{t('onboarding.tour.skipIntro')}</Text>
          </Tap>
        </Animated.View>
      </ScrollView>
    </View>
  );
}

/**
 * `page` and `top` both grow: the page fills at least the window, and the upper part takes the
 * spare height, which keeps the footer at the bottom.
 */
const styles = StyleSheet.create({
  // A window on its side is too low to show everything, so the page scrolls.
  page: { flexGrow: 1, paddingHorizontal: 20 },
  top: { flexGrow: 1, alignItems: 'center', paddingBottom: 24 },
  copy: { marginTop: 22, gap: 8, alignItems: 'center' },
  brand: { fontSize: 14, letterSpacing: 1.4, fontFamily: fonts.latinBold },
  title: { fontSize: 28, lineHeight: 40, textAlign: 'center', fontFamily: fonts.uiBold },
  footer: { paddingHorizontal: 4, paddingBottom: 16, gap: 14 },
  lead: { fontSize: 14, lineHeight: 21, textAlign: 'center', fontFamily: fonts.ui },
  skip: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  skipLabel: { fontSize: 14, fontFamily: fonts.uiMedium },
});
