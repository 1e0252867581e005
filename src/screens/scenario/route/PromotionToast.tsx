import { useLayoutEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronsDown, Medal, X } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { Tap } from '../../../ui/Tap';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { RoutePromotion } from './promotion';
import { lineNumber } from './routeModel';
import { BRONZE, CREAM, type RoutePalette } from './routePalette';

interface Props {
  promotion: RoutePromotion | null;
  /** Whether everything is passed. */
  isFinished: boolean;
  palette: RoutePalette;
  bottom: number;
  onStay(): void;
  onGo(): void;
}

/** Tells of a finished stage or a passed gate, and leads on. */
export function PromotionToast({ promotion, isFinished, palette, bottom, onStay, onGo }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [opacity] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(promotion);
  if (promotion && promotion !== shown) setShown(promotion);
  // A layout effect, because it also runs when a frozen page comes back, whose animation was stopped half-way.
  useLayoutEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: promotion ? 1 : 0,
      duration: promotion ? 260 : 180,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: NATIVE_DRIVER,
    });
    fade.start(({ finished }) => {
      if (finished && !promotion) setShown(null);
    });
    return () => fade.stop();
  }, [promotion, opacity]);
  if (!shown) return null;

  const { kind, finishedTitle, nextStage, nextStation } = shown;
  const isStation = kind === 'station';
  const color = isStation ? BRONZE : palette.line(shown.stationIndex);
  const Drawing = isStation ? Medal : ChevronsDown;
  const next = nextStation && { n: lineNumber(nextStation.index), title: nextStation.title };
  const title = isStation
    ? next
      ? t('scenario.line.promoTransfer', next)
      : t(isFinished ? 'scenario.cleared' : 'scenario.clearing')
    : nextStage
      ? t('scenario.line.promoNextSection', { title: nextStage.title })
      : t('scenario.line.promoGateOpen');
  const go = isStation
    ? next
      ? 'scenario.line.promoTransferGo'
      : 'scenario.line.promoOverview'
    : 'scenario.line.promoGo';
  return (
    <Animated.View
      style={[
        styles.card,
        {
          bottom: bottom + 4,
          pointerEvents: promotion ? 'auto' : 'none',
          backgroundColor: palette.isDark ? '#22201C' : '#FFFFFF',
          borderColor: palette.isDark ? 'rgba(255,255,255,0.08)' : 'rgba(31,26,20,0.08)',
          opacity,
          transform: [{ translateY: opacity.interpolate({ inputRange: [0, 1], outputRange: [16, 0] }) }],
        },
      ]}
    >
      <View style={[styles.disc, { backgroundColor: color }]}>
        <Drawing size={16} color={CREAM} />
      </View>
      <LiveView live="status" style={{ flex: 1, minWidth: 0 }}>
        <AcademyText numberOfLines={1} style={[styles.eyebrow, { color: colors.ink3 }]}>
          {t(isStation ? 'scenario.route.promo.stationEyebrow' : 'scenario.line.promoSectionDone', {
            title: finishedTitle,
          })}
        </AcademyText>
        <AcademyText numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
          {title}
        </AcademyText>
      </LiveView>
      <Tap onPress={onGo} style={[styles.go, { backgroundColor: color }]}>
        <AcademyText style={styles.goText}>{t(go)}</AcademyText>
      </Tap>
      <Tap label={t('scenario.route.promo.stay')} room={8} onPress={onStay}>
        <X size={16} color={colors.inkFaint} />
      </Tap>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 18,
    borderWidth: hairline,
    boxShadow: '0px 10px 30px rgba(29,26,21,0.18)',
  },
  disc: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  eyebrow: { fontSize: 12, lineHeight: 17 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  go: { minHeight: 34, paddingHorizontal: 14, borderRadius: 17, justifyContent: 'center' },
  goText: { color: CREAM, fontSize: 13, lineHeight: 18, fontWeight: '800' },
});
