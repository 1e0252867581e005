import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import type { StrokeOrderPlayer } from './StrokeOrderPlayer';
import { StrokeThumbnail } from './StrokeThumbnail';
import type { StrokeOrderSource, StrokeOrderUnit } from './strokeOrderSource';
import { THUMBNAIL_GAP, thumbnailSide } from './thumbnailSide';
import { useDemoColors } from './useDemoColors';

interface Props {
  source: StrokeOrderSource;
  unit: StrokeOrderUnit;
  player: StrokeOrderPlayer;
  /** The current stroke. */
  stroke: number;
}

interface Group {
  part: number;
  strokes: number[];
}

/** Strokes that follow each other in one part stand together. */
function groupsOf(source: StrokeOrderSource, unit: StrokeOrderUnit): Group[] {
  const groups: Group[] = [];
  for (const { index } of unit.strokes) {
    const part = source.strokes[index]?.part ?? 0;
    const last = groups.at(-1);
    if (last?.part === part) last.strokes.push(index);
    else groups.push({ part, strokes: [index] });
  }
  return groups;
}

/** One small picture for each stroke of the character; a press leads to it. */
export function StrokeStrip({ source, unit, player, stroke }: Props) {
  const { colors, fonts } = useAppTheme();
  const { current, muted, raised } = useDemoColors();
  const scroll = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const groups = groupsOf(source, unit);
  const side = thumbnailSide(width, unit.strokes.length, groups.length);

  // A character of many strokes is wider than the strip.
  const place = unit.strokes.findIndex(({ index }) => index === stroke);
  useEffect(() => {
    const middle = place * (side + THUMBNAIL_GAP.within) + side / 2;
    scroll.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated: true });
  }, [place, side, width]);

  return (
    <ScrollView
      ref={scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {groups.map(({ part, strokes }) => (
        <View key={strokes[0]} style={styles.group}>
          <View style={styles.thumbnails}>
            {strokes.map((index) => {
              const selected = index === stroke;
              return (
                <Tap
                  key={index}
                  label={String(index + 1)}
                  current={selected}
                  room={{ top: 4, bottom: 4, left: 2, right: 2 }}
                  onPress={() => player.seek(index)}
                  style={[
                    styles.thumbnail,
                    { width: side, height: side, borderColor: colors.accentSoft },
                    selected && { borderColor: current, backgroundColor: raised },
                  ]}
                >
                  <StrokeThumbnail unit={unit} target={index} />
                </Tap>
              );
            })}
          </View>
          {groups.length > 1 && (
            <Text
              style={[
                styles.label,
                { color: strokes.includes(stroke) ? current : muted },
                source.contentFont && { fontFamily: fonts.content },
              ]}
            >
              {source.parts[part]?.label}
            </Text>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { flexGrow: 1, justifyContent: 'center', gap: THUMBNAIL_GAP.between },
  group: { alignItems: 'center', gap: 2 },
  thumbnails: { flexDirection: 'row', gap: THUMBNAIL_GAP.within },
  thumbnail: { borderWidth: 1, borderRadius: 7, overflow: 'hidden' },
  label: { fontSize: 12, lineHeight: 18 },
});
