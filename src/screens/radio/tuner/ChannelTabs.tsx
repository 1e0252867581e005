import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useRadioPalette } from '../device/palette';
import { RadioPressable } from '../device/RadioPressable';
import { frequencyText, type RadioStation } from '../rules/stations';
import { setRadio, useRadio } from '../state/radioStore';
import { useStations } from './TunerDeck';

/** More tabs do not fit side by side. */
const MOST_AT_REST = 4;
const LEFT_OF_TUNED = 40;

const show = (strip: ScrollView | null, x: number, animated: boolean) =>
  strip?.scrollTo({ x: Math.max(0, x - LEFT_OF_TUNED), animated });

/** The preset stations. */
export function ChannelTabs() {
  const { seg } = useRadioPalette();
  const stations = useStations();
  const tuned = useRadio(({ stationFilter }) => stationFilter);
  const strip = useRef<ScrollView>(null);
  const places = useRef<Record<string, number>>({});
  const scrolls = stations.length > MOST_AT_REST;
  useEffect(() => {
    const x = places.current[tuned];
    if (x !== undefined) show(strip.current, x, true);
  }, [tuned]);
  const tabs = stations.map((station) => (
    <ChannelTab
      key={station.id}
      station={station}
      isTuned={station.id === tuned}
      onPlace={(x) => {
        places.current[station.id] = x;
        if (station.id === tuned) show(strip.current, x, false);
      }}
    />
  ));
  const track = [styles.track, { backgroundColor: seg }];
  if (!scrolls) {
    return (
      <View role="tablist" style={[track, styles.strip]}>
        {tabs}
      </View>
    );
  }
  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      <View role="tablist" style={track}>
        {tabs}
      </View>
    </ScrollView>
  );
}

interface TabProps {
  station: RadioStation;
  isTuned: boolean;
  onPlace(x: number): void;
}

function ChannelTab({ station, isTuned, onPlace }: TabProps) {
  const { t } = useUiLocale();
  const { segOn, ink, mute } = useRadioPalette();
  const color = isTuned ? ink : mute;
  const freq = frequencyText(station);
  return (
    <RadioPressable
      role="tab"
      on={isTuned}
      label={t('radio.preset', { station: `${freq} ${station.title}` })}
      haptic="selection"
      room={0}
      onLayout={({ nativeEvent }) => onPlace(nativeEvent.layout.x)}
      onPress={() => setRadio({ stationFilter: station.id })}
      style={[styles.tab, isTuned && [styles.raised, { backgroundColor: segOn }]]}
    >
      <Text style={[styles.freq, { color }]}>{freq}</Text>
      <Text numberOfLines={1} style={[styles.title, { color }]}>
        {station.title}
      </Text>
    </RadioPressable>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, margin: 10, marginBottom: 4 },
  track: { flexDirection: 'row', borderRadius: 13, padding: 2 },
  tab: {
    flex: 1,
    minWidth: 76,
    height: 44,
    borderRadius: 11,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  raised: { boxShadow: '0px 1px 3px rgba(0,0,0,0.1)' },
  freq: { fontFamily: fonts.latinBold, fontSize: 13, lineHeight: 17 },
  title: { fontSize: 10.5, lineHeight: 15 },
});
