import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { RadioPressable } from '../device/RadioPressable';
import { RadioScale } from '../device/RadioScale';
import { frequencyText, stationsOf } from '../rules/stations';
import { tunedProgramme } from '../state/episodes';
import { useRadio } from '../state/radioStore';
import { openProgram } from '../state/tuning';

const PRINT = '#4A3A14';

export const useStations = () => {
  const programmes = useRadio((state) => state.programmes);
  return useMemo(() => stationsOf(programmes), [programmes]);
};

/** The range of levels and the number of episodes of a station. */
function useStationSummary(stationId: string | undefined): string {
  const { t } = useUiLocale();
  const programmes = useRadio((state) => state.programmes);
  if (!stationId) return t('radio.tryStation');
  const here = programmes.filter(({ channel }) => channel === stationId);
  const levels = [...new Set(here.flatMap(({ level }) => level || []))].sort();
  const level = [...new Set([levels[0], levels.at(-1)])].filter(Boolean).join('–');
  const count = here.length;
  return level ? t('radio.channelSub', { level, count }) : t('radio.channelSubNoLevel', { count });
}

/** The receiver: its station, its scale and whether it is on air. */
export function TunerDeck() {
  const { t } = useUiLocale();
  const stations = useStations();
  const stationFilter = useRadio((state) => state.stationFilter);
  const onAir = useRadio(({ playingMode }) => playingMode === 'radio');
  const programme = useRadio(tunedProgramme);
  const station = stations.find(({ id }) => id === stationFilter);
  const summary = useStationSummary(station?.id);
  const name = station?.title ?? t('radio.noSignal');
  return (
    <RadioPressable
      label={t('radio.openTranscript')}
      hint={[name, programme?.title].filter(Boolean).join(' ')}
      haptic={false}
      onPress={openProgram}
      style={styles.body}
    >
      <View style={styles.display}>
        <View style={styles.row}>
          <Text style={styles.freq}>{frequencyText(station)}</Text>
          <Text style={styles.band}>FM</Text>
          <View style={{ flex: 1 }} />
          <View style={styles.badge}>
            <View style={[styles.lamp, onAir && styles.lampOn]} />
            <Text style={styles.air}>{t(onAir ? 'radio.onAirBadge' : 'radio.pausedBadge')}</Text>
          </View>
        </View>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.station}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.summary}>
            {summary}
          </Text>
          <View style={{ flex: 1 }} />
          <Text numberOfLines={1} style={styles.programme}>
            {programme?.title}
          </Text>
        </View>
        <RadioScale stations={stations} freq={station?.freq ?? 88} />
      </View>
    </RadioPressable>
  );
}

const styles = StyleSheet.create({
  body: {
    borderRadius: 20,
    padding: 10,
    backgroundColor: '#4A4038',
    borderWidth: 1,
    borderColor: '#5D5147',
    boxShadow: '0px 6px 18px rgba(40,30,20,0.2)',
  },
  display: {
    borderRadius: 13,
    paddingHorizontal: 14,
    paddingVertical: 8,
    gap: 3,
    backgroundColor: '#F3CF7E',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  freq: { fontFamily: fonts.latinBold, fontSize: 30, lineHeight: 36, color: PRINT },
  band: { fontFamily: fonts.latinBold, fontSize: 12, lineHeight: 16, color: PRINT, marginTop: 10 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    borderRadius: 8,
    paddingHorizontal: 8,
    backgroundColor: 'rgba(74,58,20,0.12)',
  },
  lamp: { width: 7, height: 7, borderRadius: 4, backgroundColor: '#9C8350' },
  lampOn: { backgroundColor: '#D8442F', boxShadow: '0px 0px 6px rgba(216,68,47,0.9)' },
  air: { fontFamily: fonts.latinBold, fontSize: 10, lineHeight: 18, letterSpacing: 0.6, color: PRINT },
  station: { flexShrink: 0, fontSize: 13.5, lineHeight: 19, fontWeight: '700', color: PRINT },
  summary: { flexShrink: 6, fontSize: 11, lineHeight: 16, color: '#6B5620' },
  programme: { maxWidth: 140, flexShrink: 4, fontSize: 11.5, lineHeight: 17, color: PRINT },
});
