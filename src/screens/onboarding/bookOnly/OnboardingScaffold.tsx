import { type ReactNode, useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { ArrowRight, ChevronLeft } from '../../../ui/icons';
import { pxRest, springs, useReducedMotion } from '../../../ui/motion';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';

interface Props {
  /** From 0. */
  step: number;
  total: number;
  title: string;
  lead?: string;
  ctaLabel: string;
  /** In place of the arrow after the label. */
  ctaIcon?: ReactNode;
  ctaDisabled?: boolean;
  /** Stands in a box below the page's content. */
  hint?: ReactNode;
  onNext: () => void;
  onBack?: () => void;
  onLogout?: () => void;
  onSkip?: () => void;
  children: ReactNode;
}

/** Slides in from the right whenever another page is shown. */
function useEntry(page: string): Animated.Value {
  const still = useReducedMotion();
  const [offset] = useState(() => new Animated.Value(still ? 0 : 22));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page comes in anew
  useEffect(() => {
    offset.setValue(still ? 0 : 22);
    if (still) return;
    const spring = { ...springs.enter, ...pxRest, toValue: 0, useNativeDriver: NATIVE_DRIVER };
    const run = Animated.spring(offset, spring);
    run.start();
    return () => run.stop();
  }, [offset, still, page]);
  return offset;
}

/** The frame of the pages for a learner who lacks only a book. */
export function OnboardingScaffold({ step, total, title, lead, hint, children, ...props }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const offset = useEntry(`${step} ${title}`);
  const heading = useFocusIfLost();
  const rest = Math.max(total - step - 1, 0);
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        {props.onBack ? (
          <Tap label={t('onboarding.backA11y')} onPress={props.onBack} room={10} style={styles.side}>
            <ChevronLeft size={21} color={colors.ink3} />
          </Tap>
        ) : (
          <View style={styles.side} />
        )}
        <View aria-hidden style={[styles.track, { backgroundColor: tint(colors.ink, '1a') }]}>
          <View style={{ flex: step + 1, borderRadius: 3, backgroundColor: colors.accent }} />
          <View style={{ flex: rest }} />
        </View>
        {props.onLogout ? (
          <Tap label={t('onboarding.logoutA11y')} onPress={props.onLogout} room={10} style={styles.logout}>
            <Text style={[styles.small, { color: colors.ink3 }]}>{t('onboarding.logout')}</Text>
          </Tap>
        ) : (
          <View style={styles.side} />
        )}
      </View>
      <ScrollView style={{ flex: 1 }} showsVerticalScrollIndicator={false}>
        <Animated.View style={[styles.body, { transform: [{ translateX: offset }] }]}>
          <View ref={heading}>
            <Text style={[styles.counter, { color: colors.accentInk }]}>
              {t('onboarding.step', { current: step + 1, total })}
            </Text>
            <Text role="heading" style={[styles.title, { color: colors.ink }]}>
              {title}
            </Text>
          </View>
          {lead ? <Text style={[styles.lead, { color: colors.ink3 }]}>{lead}</Text> : null}
          <View style={{ marginTop: 16 }}>{children}</View>
          {hint ? (
            <View
              style={[
                styles.hint,
                { backgroundColor: tint(colors.accent, '1a'), borderColor: tint(colors.accent, '3d') },
              ]}
            >
              {hint}
            </View>
          ) : null}
        </Animated.View>
      </ScrollView>
      <Tap
        label={props.ctaLabel}
        disabled={props.ctaDisabled}
        onPress={props.onNext}
        style={[styles.cta, { backgroundColor: colors.accent, opacity: props.ctaDisabled ? 0.5 : 1 }]}
        pressedStyle={{ backgroundColor: colors.accentInk }}
      >
        <Text style={[styles.ctaLabel, { color: colors.onAccent }]}>{props.ctaLabel}</Text>
        {props.ctaIcon ?? <ArrowRight size={16} strokeWidth={2.3} color={colors.onAccent} />}
      </Tap>
      {props.onSkip && (
        <Tap label={t('onboarding.skipA11y')} onPress={props.onSkip} style={styles.skip}>
          <Text style={[styles.small, { color: colors.ink3 }]}>{t('onboarding.skipStep')}</Text>
        </Tap>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 18, paddingBottom: 12 },
  header: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 8 },
  side: { width: 42, height: 36, justifyContent: 'center' },
  logout: { minWidth: 42, height: 36, alignItems: 'flex-end', justifyContent: 'center' },
  track: { flex: 1, height: 5, borderRadius: 3, flexDirection: 'row', overflow: 'hidden' },
  body: { paddingTop: 12, paddingBottom: 20 },
  counter: { fontSize: 13, fontFamily: fonts.latinBold },
  title: { fontSize: 25, lineHeight: 33, marginTop: 4, fontFamily: fonts.uiBold },
  lead: { fontSize: 14, lineHeight: 20, marginTop: 6, fontFamily: fonts.ui },
  hint: { marginTop: 16, padding: 13, borderRadius: radius.row, borderWidth: 0.6 },
  small: { fontSize: 13, lineHeight: 19, fontFamily: fonts.ui },
  cta: {
    height: 50,
    borderRadius: 25,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  skip: { height: 44, alignItems: 'center', justifyContent: 'center' },
  ctaLabel: { fontSize: 15, fontFamily: fonts.uiBold },
});
