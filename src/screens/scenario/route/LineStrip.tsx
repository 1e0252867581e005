import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Check, Ellipsis } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { lineNumber, type RouteStation } from './routeModel';
import { type RoutePalette, withAlpha } from './routePalette';
import { stateLabel } from './stationLabels';

/** English names are longer. */
const LEAST_WIDTH = { 'zh-CN': 46, 'zh-TW': 46, en: 58 };
const NODE_LINE = 20;

interface Props {
  stations: RouteStation[];
  /** Null while the overview is shown. */
  selected: RouteStation | null;
  palette: RoutePalette;
  onOpen(stationId: string): void;
}

/** All stations in a row; one of them is the line that shows below. */
export function LineStrip({ stations, selected, palette, onOpen }: Props) {
  const strip = useRef<ScrollView>(null);
  const { locale } = useUiLocale();
  const [width, setWidth] = useState(0);
  const stop = Math.max(LEAST_WIDTH[locale], width / Math.max(1, stations.length));
  const scrolls = stop * stations.length > width + 1;
  const index = selected?.index;
  useEffect(() => {
    if (!scrolls || width === 0 || index === undefined) return;
    strip.current?.scrollTo({ x: Math.max(0, index * stop - (width - stop) / 2), animated: true });
  }, [scrolls, width, stop, index]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      scrollEnabled={scrolls}
      showsHorizontalScrollIndicator={false}
      style={{ flex: 1 }}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width > 0) setWidth(layout.width);
      }}
    >
      {width > 0 &&
        stations.map((station, i) => (
          <StripStop
            key={station.id}
            station={station}
            isSelected={station.id === selected?.id}
            isLast={i === stations.length - 1}
            width={stop}
            palette={palette}
            onOpen={onOpen}
          />
        ))}
    </ScrollView>
  );
}

interface StopProps extends Pick<Props, 'palette' | 'onOpen'> {
  station: RouteStation;
  isSelected: boolean;
  isLast: boolean;
  width: number;
}

function StripStop({ station, isSelected, isLast, width, palette, onOpen }: StopProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isReached = station.state !== 'planned';
  const line = palette.line(station.index);
  const size = isSelected ? 30 : 24;
  const ring = isReached ? line : withAlpha(palette.lockedInk, 70);
  const titleColor = isSelected ? colors.ink : isReached ? colors.ink2 : colors.inkFaint;
  return (
    <Tap
      on={isSelected}
      haptic="selection"
      label={`${station.title}, ${stateLabel(station, t)}`}
      onPress={() => onOpen(station.id)}
      style={[styles.stop, { width }]}
    >
      {!isLast && (
        <View
          style={[
            styles.link,
            { left: width / 2, width, backgroundColor: station.state === 'passed' ? line : palette.ink(12) },
          ]}
        />
      )}
      <View style={styles.nodeRow}>
        <View
          style={[
            styles.disc,
            { width: size + 10, height: size + 10, borderRadius: 30, backgroundColor: palette.strip },
            isSelected && { borderWidth: 2, borderColor: ring },
          ]}
        >
          <View
            style={[
              styles.disc,
              { width: size, height: size, borderRadius: size / 2 },
              isReached
                ? { backgroundColor: line }
                : { backgroundColor: palette.tile, borderWidth: 1.5, borderColor: palette.ink(18) },
            ]}
          >
            {station.state === 'active' && (
              <Num style={[styles.number, { fontSize: isSelected ? 12 : 10.5 }]}>
                {lineNumber(station.index)}
              </Num>
            )}
            {station.state === 'passed' && <Check size={14} strokeWidth={3} color="#FFFFFF" />}
            {station.state === 'planned' && <Ellipsis size={14} color={palette.lockedInk} />}
          </View>
        </View>
      </View>
      <AcademyText
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.85}
        style={[styles.title, { color: titleColor, fontWeight: isSelected ? '800' : '600' }]}
      >
        {station.title}
      </AcademyText>
    </Tap>
  );
}

const styles = StyleSheet.create({
  stop: { alignItems: 'center', paddingBottom: 2 },
  link: { position: 'absolute', top: NODE_LINE - 1.5, height: 3 },
  nodeRow: { height: NODE_LINE * 2, justifyContent: 'center' },
  disc: { alignItems: 'center', justifyContent: 'center' },
  number: { color: '#FFFFFF', fontWeight: '700' },
  title: { fontSize: 11, lineHeight: 16, paddingHorizontal: 1 },
});
