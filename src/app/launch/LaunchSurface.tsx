import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DRAWN_ONCE } from '../../platform/animation';
import { useIsLowWindow } from '../../ui/FullPage';
import { lazyPart } from '../../ui/laterPart';
import { useReducedMotion } from '../../ui/motion';
import { ScenicBackground } from '../../ui/ScenicBackground';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { LaunchMark } from './LaunchMark';
import { LAUNCH_STAGES, type LaunchStage } from './launchStages';
import { useLaunchMotion } from './useLaunchMotion';
import { useLoaded } from './useLoaded';

/** The first frame shows none of these, and does not wait for their code. */
const loadDetails = async () => ({
  ...(await import('./LaunchRing')),
  ...(await import('./LaunchBrand')),
  ...(await import('./LaunchStatus')),
});

// Only needed when the client could not verify a session, so the overlay does not wait for this code.
const AccessErrorCard = lazyPart(async () => (await import('./AccessErrorCard')).AccessErrorCard);
const session = async () => (await import('../../auth/session/sessionOwner')).sessionOperations;

/**
 * Covers the client from its first frame until the start has settled. Parts that show later only keep their place at
 * first: most starts are over before them.
 */
export function LaunchSurface({ stage, onEntered }: { stage: LaunchStage; onEntered: () => void }) {
  const { isDark, colors } = useAppTheme();
  const refreshAccess = async () => (await session()).refreshAccess();
  const insets = useSafeAreaInsets();
  const margin = useIsLowWindow() ? 10 : 24;
  const reduced = useReducedMotion();
  const details = useLoaded(loadDetails);
  const motion = useLaunchMotion(stage, reduced, onEntered);
  const [retries, setRetries] = useState(0);
  const isEntering = stage === 'entering';
  useEffect(() => {
    if (isEntering) setRetries(0);
  }, [isEntering]);

  const brandRise = motion.brand.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  const statusSink = motion.status.interpolate({ inputRange: [0, 1], outputRange: [12, 0] });
  return (
    <Animated.View
      style={[
        styles.fill,
        DRAWN_ONCE,
        { opacity: motion.whole, pointerEvents: isEntering ? 'none' : 'auto' },
      ]}
    >
      <Animated.View style={[styles.fill, DRAWN_ONCE, { opacity: motion.backdrop }]}>
        <View style={[styles.fill, { backgroundColor: isDark ? colors.bg : '#F2F0EA' }]} />
        {motion.ringIsShown && (
          <Animated.View style={[styles.fill, { opacity: motion.ring }]}>
            <ScenicBackground />
          </Animated.View>
        )}
      </Animated.View>

      <View
        style={[
          styles.column,
          {
            paddingTop: insets.top + margin,
            paddingBottom: insets.bottom + margin,
            paddingLeft: insets.left + 16,
            paddingRight: insets.right + 16,
          },
        ]}
      >
        <View style={{ flex: 1 }} />
        <LaunchMark icon={motion.icon} breathes={motion.ringIsShown && !isEntering && !reduced}>
          <Animated.View style={[styles.fill, styles.centred, { opacity: motion.ring }]}>
            {motion.ringIsShown && details && (
              <details.LaunchRing
                progress={LAUNCH_STAGES[stage].ring}
                progressDelay={stage === 'restoring' ? 200 : 0}
                failed={stage === 'failed'}
                reduced={reduced}
              />
            )}
          </Animated.View>
        </LaunchMark>
        <Animated.View
          style={[styles.brand, { opacity: motion.brand, transform: [{ translateY: brandRise }] }]}
        >
          {motion.brandIsShown && details && <details.LaunchBrand />}
        </Animated.View>
        <View style={{ flex: 2 }} />
        <View style={styles.foot}>
          <Animated.View
            aria-hidden={!motion.statusIsShown}
            style={{
              opacity: motion.status,
              transform: [{ translateY: statusSink }],
              pointerEvents: motion.statusIsShown ? 'auto' : 'none',
            }}
          >
            {motion.ringIsShown && details && <details.LaunchStatus stage={stage} reduced={reduced} />}
          </Animated.View>
          {stage === 'failed' && (
            <View style={styles.card}>
              <AccessErrorCard
                retries={retries}
                reduced={reduced}
                onAutoRetry={() => {
                  setRetries(retries + 1);
                  return refreshAccess();
                }}
                onRetry={refreshAccess}
                onLogout={() => void session().then(({ logout }) => logout())}
              />
            </View>
          )}
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  centred: { alignItems: 'center', justifyContent: 'center' },
  column: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  brand: { alignItems: 'center', minHeight: 60, marginTop: 10, gap: 6 },
  foot: { width: '100%', maxWidth: 480, height: 84, justifyContent: 'flex-end' },
  card: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
