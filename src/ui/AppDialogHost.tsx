import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../i18n/uiLocale';
import { NATIVE_DRIVER } from '../platform/animation';
import { dialogRegion } from '../platform/liveRegion';
import { AlertButtons } from './AlertButtons';
import { type AppAlertEntry, closeAlert, useAlerts } from './alerts';
import { Layer } from './layers/Layer';
import { springs, useReducedMotion } from './motion';
import { Tap } from './Tap';
import { Text } from './Text';
import { hairline } from './theme/scales';
import { useAppTheme } from './theme/useAppTheme';

/** Shows the queued alerts, one at a time. */
export function AppDialogHost() {
  const entry = useAlerts((queue) => queue[0]);
  return entry ? <AlertDialog key={entry.id} entry={entry} /> : null;
}

function AlertDialog({ entry }: { entry: AppAlertEntry }) {
  const { id, title, message } = entry;
  const { colors, fonts, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const still = useReducedMotion();
  const [entrance] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const spring = Animated.spring(entrance, {
      ...springs.enter,
      toValue: 1,
      useNativeDriver: NATIVE_DRIVER,
    });
    spring.start();
    return () => spring.stop();
  }, [entrance]);

  const buttons = entry.buttons?.length ? entry.buttons : [{ text: t('common.ok') }];
  const dismiss = () =>
    closeAlert(
      id,
      buttons.find((button) => button.style === 'cancel'),
    );
  const scale = entrance.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] });

  return (
    <Layer kind="alert" label={title} message={message} onBack={dismiss}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: entrance }]}>
        <Tap role="none" onPress={dismiss} style={styles.scrim} />
      </Animated.View>
      <View style={styles.centre}>
        <Animated.View
          {...dialogRegion}
          style={[
            styles.card,
            { backgroundColor: isDark ? '#24262C' : '#FFFDF9', borderColor: colors.line, opacity: entrance },
            !still && { transform: [{ scale }] },
          ]}
        >
          {/* In a low window the text scrolls, so that the buttons stay in reach. */}
          <ScrollView alwaysBounceVertical={false} style={styles.text}>
            <Text role="heading" style={[styles.title, { color: colors.ink, fontFamily: fonts.uiBold }]}>
              {title}
            </Text>
            {message ? <Text style={[styles.message, { color: colors.ink3 }]}>{message}</Text> : null}
          </ScrollView>
          <AlertButtons buttons={buttons} onPress={(button) => closeAlert(id, button)} />
        </Animated.View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  scrim: { flex: 1, backgroundColor: 'rgba(20,18,14,0.42)' },
  centre: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 36,
    paddingVertical: 8,
    pointerEvents: 'box-none',
  },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 340,
    borderRadius: 32,
    borderWidth: hairline,
    paddingHorizontal: 20,
    paddingTop: 24,
    paddingBottom: 16,
    // Gives the card a layer of its own: otherwise Chromium draws the dimming twice behind it while it fades in.
    backfaceVisibility: 'hidden',
  },
  text: { flexGrow: 0 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '700' },
  message: { marginTop: 8, fontSize: 14, lineHeight: 21 },
});
