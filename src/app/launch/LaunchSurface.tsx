import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getAppConfig } from '../../core/edition';
import { editionName } from '../../i18n/editionName';
import { useUiLocale } from '../../i18n/uiLocale';
import { useReducedMotion } from '../../ui/motion';
import { ScenicBackground } from '../../ui/ScenicBackground';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { AccessErrorCard } from './AccessErrorCard';
import { LaunchMark } from './LaunchMark';
import { LaunchStatus } from './LaunchStatus';
import { LAUNCH_STAGES, type LaunchStage } from './launchStages';
import { useLaunchMotion } from './useLaunchMotion';

/** Only a client that has come can fail to verify a session; the overlay itself does not wait for its code. */
const session = async () => (await import('../../auth/session/sessionOwner')).sessionOperations;

/**
 * Covers the client from its first frame until the start has settled. What it shows later is not drawn before that, only
 * its place is kept: most starts are over by then.
 */
export function LaunchSurface({ stage, onEntered }: { stage: LaunchStage; onEntered: () => void }) {
  const { t, locale } = useUiLocale();
  const { isDark, colors } = useAppTheme();
  const refreshAccess = async () => (await session()).refreshAccess();
  const insets = useSafeAreaInsets();
  const reduced = useReducedMotion();
  const motion = useLaunchMotion(stage, reduced, onEntered);
  const [retries, setRetries] = useState(0);
  const { variant } = getAppConfig();
  const isEntering = stage === 'entering';
  useEffect(() => {
    if (isEntering) setRetries(0);
  }, [isEntering]);

  const brandRise = motion.brand.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  const statusSink = motion.status.interpolate({ inputRange: [0, 1], outputRange: [12, 0] });
  return (
    <Animated.View
      style={[styles.fill, { opacity: motion.whole, pointerEvents: isEntering ? 'none' : 'auto' }]}
    >
      <Animated.View style={[styles.fill, { opacity: motion.backdrop }]}>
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
            paddingTop: insets.top + 24,
            paddingBottom: insets.bottom + 24,
            paddingLeft: insets.left + 16,
            paddingRight: insets.right + 16,
          },
        ]}
      >
        <View style={{ flex: 1 }} />
        <LaunchMark
          icon={motion.icon}
          ring={motion.ring}
          ringIsShown={motion.ringIsShown}
          progress={LAUNCH_STAGES[stage].ring}
          progressDelay={stage === 'restoring' ? 200 : 0}
          breathes={motion.ringIsShown && !isEntering && !reduced}
          failed={stage === 'failed'}
          reduced={reduced}
        />
        <Animated.View
          style={[styles.brand, { opacity: motion.brand, transform: [{ translateY: brandRise }] }]}
        >
          {motion.brandIsShown && (
            <>
              <Text style={[styles.name, { color: colors.ink }]}>{editionName(locale)}</Text>
              <Text style={[styles.tagline, { color: colors.ink3 }]}>
                {t(`auth.launch.tagline.${variant}`)}
              </Text>
            </>
          )}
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
            {motion.ringIsShown && <LaunchStatus stage={stage} reduced={reduced} />}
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
  column: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  brand: { alignItems: 'center', minHeight: 60, marginTop: 10, gap: 6 },
  name: { fontFamily: fonts.uiBold, fontSize: 26, lineHeight: 34 },
  tagline: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  foot: { width: '100%', maxWidth: 480, height: 84, justifyContent: 'flex-end' },
  card: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
