import { useLayoutEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useReducedMotion } from '../../../ui/motion';
import { usePageName } from '../../../ui/pageName';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { between, useRun } from '../useRun';
import { DemoPhone, PHONE_SIZE } from './DemoPhone';
import { StepChips } from './StepChips';
import type { Timeline } from './timeline';
import type { TourPage } from './tourPages';

function useLoop({ loop, stillAt }: TourPage): Timeline {
  const still = useReducedMotion();
  const [p] = useState(() => new Animated.Value(0));
  // Not on the native side, whose values drawings cannot follow.
  useLayoutEffect(() => {
    p.setValue(still ? stillAt : 0);
    if (still) return;
    const once = { toValue: 100, duration: loop, easing: Easing.linear, useNativeDriver: false };
    const run = Animated.loop(Animated.timing(p, once));
    run.start();
    return () => run.stop();
  }, [p, still, stillAt, loop]);
  return p;
}

interface Props {
  page: TourPage;
  title: string;
  body: string;
}

/** One way of learning: the phone that shows it, what happens on it step by step, and a few words. */
export function FeaturePage({ page, title, body }: Props) {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  const p = useLoop(page);
  const entrance = useRun();
  const words = useFocusIfLost();
  usePageName(title);
  const [scale, setScale] = useState(1);
  return (
    <Animated.View
      style={[styles.page, { opacity: entrance, transform: [{ translateY: between(entrance, 18, 0) }] }]}
    >
      <View
        accessible
        role="img"
        aria-label={[title, body].join(locale === 'en' ? '. ' : '。')}
        onLayout={({ nativeEvent: { layout } }) =>
          setScale(Math.min(1, layout.height / PHONE_SIZE.height, layout.width / PHONE_SIZE.width))
        }
        style={styles.phone}
      >
        <View aria-hidden style={{ ...PHONE_SIZE, transform: [{ scale }] }}>
          <DemoPhone Scene={page.Scene} p={p} />
        </View>
      </View>
      <View ref={words} style={styles.words}>
        <StepChips p={p} litAt={page.litAt} labels={page.chips.map((key) => t(key))} />
        <Text role="heading" style={[styles.title, { color: colors.ink }]}>
          {title}
        </Text>
        <Text style={[styles.body, { color: colors.ink2 }]}>{body}</Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  phone: { flex: 1, marginTop: 12, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  words: { minHeight: 118, paddingTop: 12, paddingBottom: 14, gap: 6 },
  title: { fontSize: 24, lineHeight: 32, fontFamily: fonts.uiBold },
  body: { fontSize: 13, lineHeight: 19, fontFamily: fonts.ui },
});
