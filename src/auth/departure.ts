import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { haptics } from '../core/device/haptics';
import { type Translate, useUiLocale } from '../i18n/uiLocale';
import { NATIVE_DRIVER } from '../platform/animation';
import { pxRest, springs, useReducedMotion } from '../ui/motion';
import { type Arrival, AUTH_ARRIVAL } from './arrival';
import { useAuth } from './useAuth';

/** What a sign-in screen says while it leaves. */
export function authArrivalGreeting(kind: Arrival, t: Translate): { title: string; subtitle: string } {
  return kind === 'guest'
    ? { title: t('auth.arrival.guestTitle'), subtitle: t('auth.arrival.guestSub') }
    : { title: t('auth.arrival.signedInTitle'), subtitle: t('auth.arrival.signedInSub') };
}

/** The movement of a sign-in screen's two parts as they make room for the tabs. */
export function useAuthChromeDeparture(active: boolean) {
  const reduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!active) return progress.setValue(0);
    const leave = Animated.spring(progress, {
      ...springs.exit,
      ...pxRest,
      toValue: 1,
      useNativeDriver: NATIVE_DRIVER,
    });
    leave.start();
    return () => leave.stop();
  }, [active, progress]);

  const between = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const opacity = between(1, 0);
  if (reduced) return { hero: { opacity }, panel: { opacity } };
  const { departHeroY, departPanelY } = AUTH_ARRIVAL;
  return {
    hero: { opacity, transform: [{ translateY: between(0, departHeroY) }, { scale: between(1, 0.97) }] },
    panel: { opacity, transform: [{ translateY: between(0, departPanelY) }] },
  };
}

/** Everything a sign-in screen needs to leave: for the guest who has just decided, or for whoever is signed in now. */
export function useDeparture(isGuestLeaving = false) {
  const { t } = useUiLocale();
  const isSignedIn = useAuth().arrivalKind === 'signedIn';
  useEffect(() => {
    if (isSignedIn) haptics.success();
  }, [isSignedIn]);

  const kind = isGuestLeaving ? 'guest' : isSignedIn ? 'signedIn' : null;
  const styles = useAuthChromeDeparture(kind !== null);
  return { ...styles, isLeaving: kind !== null, greeting: kind && authArrivalGreeting(kind, t) };
}

export type Departure = ReturnType<typeof useDeparture>;
