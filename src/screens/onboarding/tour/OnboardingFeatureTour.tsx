import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { visibleAcademyTabs } from '../../../courses/academyPanes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ArrowLeft } from '../../../ui/icons';
import { glassCircle, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SkipPill } from '../SkipPill';
import { FeaturePage } from './FeaturePage';
import { TourPrimaryButton } from './TourPrimaryButton';
import { PAGES } from './tourPages';

interface Props {
  /** From 0. */
  page: number;
  onPageChange: (page: number) => void;
  onBack: () => void;
  onSkip: () => void;
  onFinish: () => void;
}

/** Four pages that show how a day of learning goes. */
export function OnboardingFeatureTour({ page, onPageChange, onBack, onSkip, onFinish }: Props) {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  const shown = PAGES[page];
  if (!shown) return null;
  const isLast = page === PAGES.length - 1;
  const labels = visibleAcademyTabs(getLearningLanguage(), t).map(({ label }) => label);
  const panes = labels.join(locale === 'en' ? ', ' : '、');
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <View aria-hidden style={styles.dots}>
          {PAGES.map(({ title }, at) => (
            <View
              key={title}
              style={[
                styles.dot,
                at === page
                  ? { width: 20, backgroundColor: colors.accent }
                  : { backgroundColor: tint(colors.ink, '2e') },
              ]}
            />
          ))}
        </View>
        <SkipPill onPress={onSkip} />
      </View>
      <FeaturePage key={page} page={shown} title={t(shown.title)} body={t(shown.body, { panes })} />
      {/* New buttons for each page, too: a double tap turns only one. */}
      <View key={shown.title} style={styles.footer}>
        <Tap
          label={t('onboarding.tour.previous')}
          onPress={onBack}
          style={[glassCircle(colors, 50), { borderWidth: 0.5, borderColor: colors.glassBorderStrong }]}
        >
          <ArrowLeft size={20} color={colors.ink2} />
        </Tap>
        <TourPrimaryButton
          label={t(isLast ? 'onboarding.tour.setupPlan' : 'onboarding.tour.next')}
          onPress={isLast ? onFinish : () => onPageChange(page + 1)}
          style={{ flex: 1 }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 12 },
  top: { height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dots: { flexDirection: 'row', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  footer: { flexDirection: 'row', gap: 10 },
});
