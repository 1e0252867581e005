import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronRight } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useRadioPalette } from '../device/palette';
import { RadioPressable } from '../device/RadioPressable';
import { useRoomForText } from '../device/useRoomForText';
import { currentProgramme, tunedProgramme } from '../state/episodes';
import { useRadio } from '../state/radioStore';
import { openProgram } from '../state/tuning';
import { shownLine } from './shownLine';
import { useEpisode } from './useEpisode';

/** The line that is being spoken, or the one where the programme would continue. */
export function NowSpeaking() {
  const { t } = useUiLocale();
  const { soft, ink, ink2, mute } = useRadioPalette();
  const { fonts } = useAppTheme();
  const lang = useLearningLanguage();
  const { episode } = useEpisode(useRadio(tunedProgramme)?.id);
  const place = useRadio(shownLine);
  const line = episode?.lines[place];
  const isLive = useRadio(
    (state) => state.playingMode === 'radio' && currentProgramme(state) === tunedProgramme(state),
  );
  const room = useRoomForText();
  if (!line || room === 'none') return null;
  const lamp = <View style={[styles.lamp, isLive && styles.lampOn]} />;
  const arrow = <ChevronRight color={mute} size={12} strokeWidth={2.3} />;
  const spoken = (
    <Text
      lang={lang}
      numberOfLines={room === 'line' ? 1 : 3}
      style={[styles.line, { color: ink, fontFamily: fonts.content }]}
    >
      {line.text}
    </Text>
  );
  return (
    <RadioPressable
      label={t('radio.openTranscript')}
      onPress={openProgram}
      room={0}
      style={[styles.card, room === 'line' && styles.low, { backgroundColor: soft }]}
    >
      {room === 'line' ? (
        <View style={styles.head}>
          {lamp}
          <View style={styles.short}>{spoken}</View>
          {arrow}
        </View>
      ) : (
        <>
          <View style={styles.head}>
            {lamp}
            <Text style={[styles.small, { color: mute }]}>{t('radio.nowSpeaking')}</Text>
            <View style={{ flex: 1 }} />
            <Text style={[styles.small, { color: mute }]}>{t('radio.transcript')}</Text>
            {arrow}
          </View>
          {spoken}
          {line.translation ? (
            <Text numberOfLines={2} style={[styles.translation, { color: ink2 }]}>
              {line.translation}
            </Text>
          ) : null}
        </>
      )}
    </RadioPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginBottom: 8,
    borderRadius: 14,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  lamp: { width: 7, height: 7, borderRadius: 4, backgroundColor: '#A8A08C' },
  lampOn: { backgroundColor: '#D8442F', boxShadow: '0px 0px 6px rgba(216,68,47,0.8)' },
  low: { marginBottom: 4, paddingVertical: 2 },
  short: { flex: 1, minWidth: 0 },
  small: { fontSize: 10.5, lineHeight: 15 },
  line: { fontSize: 15.5, lineHeight: 23, marginTop: 3 },
  translation: { fontSize: 12, lineHeight: 17 },
});
