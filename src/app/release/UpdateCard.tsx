import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type AppUpdateInfo, useAppUpdate } from '../../core/release/appUpdate';
import { useUiLocale } from '../../i18n/uiLocale';
import { NATIVE_DRIVER } from '../../platform/animation';
import { Download } from '../../ui/icons';
import { Layer } from '../../ui/layers/Layer';
import { useReducedMotion } from '../../ui/motion';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import {
  DialogCard,
  DimScrim,
  primaryShadow,
  RELEASE_SPRING,
  SageGradientFill,
  springRise,
} from './dialogKit';
import { useReleasePalette } from './releasePalette';
import { UpdateCardHeader } from './UpdateCardHeader';
import { useUpdateAction } from './useUpdateAction';

function useCardMotion() {
  const reduced = useReducedMotion();
  const [appear] = useState(() => new Animated.Value(0));
  const [scrim] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (reduced) {
      appear.setValue(1);
      scrim.setValue(1);
      return;
    }
    const entry = Animated.parallel([
      Animated.timing(scrim, {
        toValue: 1,
        duration: 450,
        easing: Easing.out(Easing.ease),
        useNativeDriver: NATIVE_DRIVER,
      }),
      Animated.spring(appear, { ...RELEASE_SPRING, delay: 100 }),
    ]);
    entry.start();
    return () => entry.stop();
  }, [reduced, appear, scrim]);
  return { appear, scrim, reduced };
}

function useSummary({ notes }: AppUpdateInfo): string {
  const { t } = useUiLocale();
  const [first] = notes;
  if (!first) return t('settings.update.genericNote');
  return notes.length === 1 ? first : t('settings.update.summaryMany', { first, count: notes.length });
}

/** The short notice of a new release, near the bottom of the screen. */
export function UpdateCard({ release }: { release: AppUpdateInfo }) {
  const { t } = useUiLocale();
  const palette = useReleasePalette();
  const { bottom } = useSafeAreaInsets();
  const { appear, scrim, reduced } = useCardMotion();
  const { update } = useUpdateAction(release);
  const { dismiss, present } = useAppUpdate.getState();
  const summary = useSummary(release);
  const size = release.sizeMb === undefined ? '' : `· ${t('settings.update.size', { size: release.sizeMb })}`;

  return (
    <Layer>
      <View style={StyleSheet.absoluteFill}>
        <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity: scrim }]}>
          <Pressable tabIndex={-1} onPress={dismiss} style={{ flex: 1 }}>
            <DimScrim />
          </Pressable>
        </Animated.View>
        <View style={[styles.place, { bottom: Math.max(26, bottom + 12) }]}>
          <DialogCard radius={30} backgroundColor={palette.card} style={[styles.card, springRise(appear)]}>
            <UpdateCardHeader
              title={t('settings.update.title')}
              eyebrow={t('settings.update.eyebrow', { version: release.versionName })}
              closeLabel={t('settings.update.close')}
              reduced={reduced}
              onClose={dismiss}
            />
            <View style={styles.body}>
              <Text style={[styles.summary, { color: palette.inkSecondary }]}>
                {summary}
                <Text style={[styles.summary, { color: palette.inkFaint }]}>
                  {` ${size.replaceAll(' ', '\u00a0')}`}
                </Text>
              </Text>
              <View style={styles.buttons}>
                <Pressable
                  accessibilityRole="button"
                  onPress={() => present('notes')}
                  style={({ pressed }) => [
                    styles.button,
                    { backgroundColor: palette.nested, opacity: pressed ? 0.86 : 1 },
                  ]}
                >
                  <Text style={[styles.buttonText, { color: palette.ink }]}>
                    {t('settings.update.viewNotes')}
                  </Text>
                </Pressable>
                <Pressable
                  accessibilityRole="button"
                  onPress={update}
                  style={({ pressed }) => [styles.button, styles.primary, pressed && { opacity: 0.88 }]}
                >
                  <SageGradientFill />
                  <Download size={16} strokeWidth={2.3} color={palette.onFill} />
                  <Text style={[styles.buttonText, { color: palette.onFill }]}>
                    {t('settings.update.now')}
                  </Text>
                </Pressable>
              </View>
            </View>
          </DialogCard>
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 12, right: 12, alignItems: 'center', pointerEvents: 'box-none' },
  card: { width: '100%', maxWidth: 520 },
  body: { padding: 16, gap: 14 },
  summary: { fontSize: 14, lineHeight: 21 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: {
    flex: 1,
    height: 46,
    borderRadius: 23,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    overflow: 'hidden',
  },
  primary: { boxShadow: primaryShadow },
  buttonText: { fontFamily: fonts.uiBold, fontSize: 14.5, lineHeight: 20 },
});
