import { useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { StickerSeries } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { useReducedMotion } from '../../../ui/motion';
import { springIn } from './celebrationMotion';
import { StickerBadge } from './StickerBadge';
import { stickerText } from './stickerText';

/** The chosen sticker at the edge of the learner's picture. A new choice mounts a new badge, which springs in. */
export function StickerAvatarBadge({ series }: { series: StickerSeries }) {
  const { t } = useUiLocale();
  const still = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(still ? 1 : 0));
  // A layout effect, because it also runs when a frozen page comes back, whose animation was stopped half-way.
  useLayoutEffect(() => {
    const entrance = Animated.spring(progress, {
      toValue: 1,
      friction: 5,
      tension: 120,
      useNativeDriver: NATIVE_DRIVER,
    });
    entrance.start();
    return () => entrance.stop();
  }, [progress]);
  return (
    <Animated.View
      accessible
      role="img"
      aria-label={t('sticker.pinnedBadge', { title: stickerText(t).title(series) })}
      style={[styles.place, springIn(progress)]}
    >
      <StickerBadge series={series.id} tier={series.tier} size={32} rotation={8} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', right: -7, bottom: -5 } });
