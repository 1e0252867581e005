/*
 * Lays out one question at a time: a header with progress, then the question, an error if there is
 * one, and the main button. The caller owns the position and the answers; the shell only shows and
 * animates what it is given. One key made of step, position and total ties this together. When it
 * changes, React mounts the back button and everything below the header anew and the entrance gets
 * a new value to run for, while the progress bar stays mounted and can glide to its new width.
 */
import { Fragment, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronLeft } from '../../../ui/icons';
import { useReducedMotion } from '../../../ui/motion';
import { glassCircle, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SkipPill } from '../SkipPill';
import { TourPrimaryButton } from '../tour/TourPrimaryButton';
import { useEased } from '../useEased';
import { between, useRun } from '../useRun';

interface Props {
  /** Which question is shown; another one comes in anew. */
  step: string | number;
  /** The number of the question, from 1. */
  position: number;
  /**
   * Must be above zero, since the progress is position divided by total.
   */
  total: number;
  /** The direction of the last move: 1 is forward. */
  direction: 1 | -1;
  ctaLabel: string;
  /**
   * Concerns the main button alone; back and skip stay usable.
   */
  ctaDisabled: boolean;
  /**
   * Stands between the question and the main button, outside the scrolling part, so it stays in
   * view on a long page.
   */
  error?: string;
  onBack: () => void;
  /** Without it, the number of the step is shown in its place. */
  onSkip?: () => void;
  /** Without it, there is no main button. */
  onNext?: () => void;
  /** False for a question that scrolls by itself. */
  scrolls?: boolean;
  children: ReactNode;
}

/**
 * The frame of the questions. Each step gets new buttons: a double tap then passes only one step, and keyboard users go
 * on at the new question.
 */
export function OnboardingPrefsShell(props: Props) {
  const { step, position, total, direction, scrolls = true, children } = props;
  // Step "plan" at 3 of 5 gives "plan 3/5". With position and total in it, the page also counts as
  // new when the same step turns up at another place.
  const page = `${step} ${position}/${total}`;
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const still = useReducedMotion();
  const entrance = useRun({ again: page });
  // Position 2 of 5 gives 0.4, which the interpolation below turns into a width of 40%.
  const share = useEased(position / total);
  // Going forward the question comes in from 44 to the right, going back from 44 to the left, and
  // both end at 0. With reduced motion the list is empty, so nothing slides.
  const slide = still ? [] : [{ translateX: between(entrance, 44 * direction, 0) }];
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Tap
          key={page}
          label={t('onboarding.back')}
          onPress={props.onBack}
          room={8}
          style={glassCircle(colors, 36)}
        >
          <ChevronLeft size={20} color={colors.ink2} />
        </Tap>
        <View
          accessible
          role="img"
          aria-label={t('onboarding.step', { current: position, total })}
          style={[styles.track, { backgroundColor: tint(colors.ink, '1a') }]}
        >
          <Animated.View
            style={{
              height: 4,
              borderRadius: 2,
              backgroundColor: colors.accent,
              width: share.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }),
            }}
          />
        </View>
        {props.onSkip ? (
          <SkipPill onPress={props.onSkip} />
        ) : (
          <Text aria-hidden style={[styles.aside, { color: colors.ink2, backgroundColor: colors.glassBtn }]}>
            {position} / {total}
          </Text>
        )}
      </View>
      <Fragment key={page}>
        <Animated.View style={[styles.fill, { opacity: entrance, transform: slide }]}>
          {scrolls ? (
            <ScrollView
              style={styles.fill}
              contentContainerStyle={styles.content}
              showsVerticalScrollIndicator={false}
            >
              {children}
            </ScrollView>
          ) : (
            <View style={[styles.fill, styles.content]}>{children}</View>
          )}
        </Animated.View>
        {props.error ? (
          <Text live="alert" style={[styles.error, { color: colors.redInk }]}>
            {props.error}
          </Text>
        ) : null}
        {props.onNext && (
          <TourPrimaryButton label={props.ctaLabel} disabled={props.ctaDisabled} onPress={props.onNext} />
        )}
      </Fragment>
    </View>
  );
}

/**
 * The question takes all the height that is left, which keeps the error and the main button at the
 * bottom however short it is.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, paddingBottom: 12 },
  fill: { flex: 1 },
  header: { height: 52, flexDirection: 'row', alignItems: 'center', gap: 14 },
  track: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' },
  aside: {
    borderRadius: 17,
    paddingHorizontal: 14,
    fontSize: 14,
    lineHeight: 34,
    fontFamily: fonts.uiMedium,
  },
  content: { paddingTop: 14, paddingBottom: 20, gap: 14 },
  error: { fontSize: 13, textAlign: 'center', paddingBottom: 10 },
});
