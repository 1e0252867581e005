import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Pause } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { CREAM, useRadioPalette } from '../device/palette';
import { RadioPressable } from '../device/RadioPressable';
import { frequencyText } from '../rules/stations';
import { currentEpisode, currentProgramme, isTunedAway } from '../state/episodes';
import { type RadioScreenState, useRadio } from '../state/radioStore';
import { openPlaying, pauseRadio } from '../state/tuning';
import { useStations } from './TunerDeck';

const HEIGHT = 56;
const GAP = 8;
/** The height that it takes from the devices above. */
export const MINI_PLAYER_ROOM = HEIGHT + GAP;

/** Whether the programme that plays is out of sight. */
export const hasMiniPlayer = (state: RadioScreenState): boolean =>
  state.playingMode === 'radio' && !state.detailVisible && (state.mode === 'walkman' || isTunedAway(state));

/** The programme that plays behind something else, and the way back to it. */
export function MiniPlayer() {
  const { t } = useUiLocale();
  const { glass, cardRing, ink, mute } = useRadioPalette();
  const { fonts: themed } = useAppTheme();
  const lang = useLearningLanguage();
  const programme = useRadio(currentProgramme);
  const line = useRadio((state) => currentEpisode(state)?.lines[state.line]?.text);
  const station = useStations().find(({ id }) => id === programme?.channel);
  if (!programme) return null;
  return (
    <View style={[styles.pill, { backgroundColor: glass, borderColor: cardRing }]}>
      <RadioPressable label={t('radio.openPlayer')} onPress={openPlaying} room={0} style={styles.open}>
        <View style={[styles.freq, { backgroundColor: station?.color }]}>
          <Text style={styles.figure}>{frequencyText(station)}</Text>
        </View>
        <View style={{ flex: 1, minWidth: 0 }}>
          <Text numberOfLines={1} style={[styles.station, { color: mute }]}>
            {t('radio.title')} · {station?.title ?? programme.channelTitle}
          </Text>
          <Text
            lang={lang}
            numberOfLines={1}
            style={[styles.line, { color: ink, fontFamily: themed.content }]}
          >
            {line ?? programme.title}
          </Text>
        </View>
      </RadioPressable>
      <RadioPressable label={t('radio.pause')} onPress={pauseRadio} style={styles.pause}>
        <Pause color={ink} size={19} fill={ink} strokeWidth={1.8} />
      </RadioPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    marginTop: GAP,
    borderRadius: HEIGHT / 2,
    borderWidth: 1,
    paddingHorizontal: 8,
    boxShadow: '0px 4px 16px rgba(33,29,25,0.12)',
  },
  open: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10 },
  freq: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  figure: { fontFamily: fonts.latinBold, fontSize: 11.5, lineHeight: 16, color: CREAM },
  station: { fontSize: 10.5, lineHeight: 15 },
  line: { fontSize: 14, lineHeight: 20 },
  pause: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
