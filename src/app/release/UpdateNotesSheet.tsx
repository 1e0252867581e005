import { useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type AppUpdateInfo,
  installedVersionName,
  pendingAppUpdate,
  useAppUpdate,
} from '../../core/release/appUpdate';
import { cancelInAppDownload } from '../../core/release/installUpdate';
import { useUiLocale } from '../../i18n/uiLocale';
import { NATIVE_DRIVER } from '../../platform/animation';
import { Sparkles } from '../../ui/icons';
import { useReducedMotion } from '../../ui/motion';
import { tint } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { hairline } from '../../ui/theme/scales';
import { ReleaseLayer } from './ReleaseLayer';
import { useReleasePalette } from './releasePalette';
import { UpdateButton } from './UpdateButton';

const MOST_NOTES = 6;
const NOTE_TINTS = ['#708780', '#BC8A2F', '#4A6DA7', '#9C6B72'];

function useAppear(): Animated.Value {
  const reduced = useReducedMotion();
  const [appear] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entry = Animated.timing(appear, {
      toValue: 1,
      duration: reduced ? 0 : 380,
      easing: Easing.bezier(0.2, 0.9, 0.25, 1),
      useNativeDriver: NATIVE_DRIVER,
    });
    entry.start();
    return () => entry.stop();
  }, [reduced, appear]);
  return appear;
}

/** What a release brings, and the way to it. A forced release cannot be put away. */
export function UpdateNotesSheet({ release }: { release: AppUpdateInfo }) {
  const { t } = useUiLocale();
  const palette = useReleasePalette();
  const { bottom } = useSafeAreaInsets();
  const appear = useAppear();
  const isDownloading = useAppUpdate(({ download }) => download.phase === 'downloading');
  const isPending = useAppUpdate((state) => pendingAppUpdate(state) !== null);
  const { present, dismiss, skip } = useAppUpdate.getState();
  const { forceUpdate, versionName, sizeMb } = release;
  const notes =
    release.notes.length > 0 ? release.notes.slice(0, MOST_NOTES) : [t('settings.update.genericNote')];
  const meta = [versionName, sizeMb === undefined ? '' : t('settings.update.size', { size: sizeMb })];

  function leave(): void {
    if (forceUpdate || isDownloading) return;
    if (isPending) present('card');
    else dismiss();
  }
  return (
    <ReleaseLayer
      label={t('settings.update.sheetTitle')}
      dimming={appear}
      side={8}
      bottom={Math.max(8, bottom)}
      onPressBeside={leave}
      onBack={forceUpdate ? () => {} : undefined}
    >
      <Animated.View
        style={[
          styles.sheet,
          {
            backgroundColor: palette.card,
            opacity: appear,
            transform: [{ translateY: appear.interpolate({ inputRange: [0, 1], outputRange: [28, 0] }) }],
          },
        ]}
      >
        <View style={[styles.grabber, { backgroundColor: palette.ring }]} />
        <View style={styles.head}>
          <View style={{ flex: 1, gap: 2 }}>
            <Text style={[styles.meta, { color: palette.sageDeep }]}>{meta.filter(Boolean).join(' · ')}</Text>
            <Text accessibilityRole="header" style={[styles.title, { color: palette.ink }]}>
              {t('settings.update.sheetTitle')}
            </Text>
          </View>
          <Text style={[styles.current, { color: palette.inkFaint }]}>
            {t('settings.update.current', { version: installedVersionName() })}
          </Text>
        </View>
        <ScrollView bounces={false} overScrollMode="never" style={styles.notes}>
          {notes.map((note, index) => (
            <Note key={note} note={note} index={index} />
          ))}
        </ScrollView>
        {forceUpdate && (
          <Text style={[styles.hint, { color: palette.inkTertiary }]}>{t('settings.update.forced')}</Text>
        )}
        <UpdateButton release={release} />
        {isDownloading ? (
          <Quiet label={t('settings.update.cancelDownload')} onPress={cancelInAppDownload} />
        ) : (
          !forceUpdate && (
            <View style={styles.choices}>
              <Quiet label={t('settings.update.later')} onPress={dismiss} />
              <View style={[styles.divider, { backgroundColor: palette.ring }]} />
              <Quiet label={t('settings.update.skip')} onPress={skip} />
            </View>
          )
        )}
      </Animated.View>
    </ReleaseLayer>
  );
}

function Note({ note, index }: { note: string; index: number }) {
  const palette = useReleasePalette();
  const color = NOTE_TINTS[index % NOTE_TINTS.length] ?? palette.sageDeep;
  return (
    <View style={[styles.note, index > 0 && { borderTopWidth: hairline, borderTopColor: palette.ring }]}>
      <View style={[styles.noteIcon, { backgroundColor: tint(color, '24') }]}>
        <Sparkles size={14} strokeWidth={2.2} color={color} />
      </View>
      <Text style={[styles.noteText, { color: palette.inkSecondary }]}>{note}</Text>
    </View>
  );
}

function Quiet({ label, onPress }: { label: string; onPress: () => void }) {
  const palette = useReleasePalette();
  return (
    <Tap onPress={onPress} style={styles.quiet}>
      <Text style={{ fontSize: 14, lineHeight: 20, color: palette.inkTertiary }}>{label}</Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  // In a low window the notes give way, not the heading.
  sheet: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 520,
    borderRadius: 38,
    padding: 20,
    paddingTop: 10,
    gap: 14,
  },
  grabber: { alignSelf: 'center', width: 38, height: 5, borderRadius: 3 },
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  meta: { fontFamily: fonts.latinBold, fontSize: 12.5, lineHeight: 17 },
  title: { fontFamily: fonts.uiBold, fontSize: 20, lineHeight: 28 },
  current: { fontSize: 12, lineHeight: 24 },
  notes: { maxHeight: 320, flexGrow: 0 },
  note: { flexDirection: 'row', gap: 11, paddingVertical: 11 },
  noteIcon: { width: 28, height: 28, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  noteText: { flex: 1, fontSize: 14, lineHeight: 21, paddingTop: 3 },
  hint: { fontSize: 12.5, lineHeight: 18, textAlign: 'center' },
  choices: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  divider: { width: 1, height: 14 },
  quiet: { minHeight: 40, paddingHorizontal: 18, alignItems: 'center', justifyContent: 'center' },
});
