import { useMemo, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Svg, { G, Path, Text as SvgText } from 'react-native-svg';
import { fontStack } from '../../platform/fonts';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { cellOfLanguage, inSquareCells, isWholeGuide, LONGEST_ROW } from '../guides/guideCells';
import { type GuidePoint, type GuideStroke, guideStrokePath } from '../guides/guideStroke';
import { useWritingGuide } from '../guides/useWritingGuide';
import { visibleChars } from '../guides/visibleChars';
import { guideGhostFontSize } from '../recognition/handwritingText';
import { numberPlaces, numberSize } from './numberPlaces';

/** Android measures letters in whole units: in a space of 1 x 1 their widths would all be 1 or more. */
const SPACE = 1000;

interface Props {
  hint: string;
  language?: string;
  compact: boolean;
}

/** The numbers of a longer word would hide its letters. */
const MOST_STROKES_OF_WORD = 12;

/** The strokes of one letter or of a short word, each of its letters in a square of its own. */
function useNumberedStrokes(text: string, language = ''): GuideStroke[] {
  const count = visibleChars(text).length;
  // What belongs to one Thai letter stands above and below it.
  const strokes = useWritingGuide(count > 1 && language === 'th' ? '' : text, language);
  return useMemo(() => {
    if (count <= 1) return strokes;
    const isShort = count <= LONGEST_ROW && strokes.length <= MOST_STROKES_OF_WORD;
    if (!isShort || !isWholeGuide(strokes, count)) return [];
    return inSquareCells(strokes, count, cellOfLanguage(language));
  }, [strokes, count, language]);
}

/** What to write over: numbered strokes where they are known, else the faint text. */
export function WritingHint({ hint, language, compact }: Props) {
  const { colors, fonts } = useAppTheme();
  const single = [...hint].length === 1;
  const strokes = useNumberedStrokes(hint, language);
  const [pad, setPad] = useState<LayoutRectangle | null>(null);
  const size = numberSize(Math.min(pad?.width ?? 0, pad?.height ?? 0));
  const places = numberPlaces(strokes, size);
  const largest = compact ? 96 : 170;
  // A whole word at the size of one letter would show its middle only.
  const fontSize = single
    ? largest
    : Math.min(largest, guideGhostFontSize(pad?.width ?? 0, pad?.height ?? 0, hint));
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.hint]}
      onLayout={(event) => setPad(event.nativeEvent.layout)}
    >
      {strokes.length === 0 && (
        <Text
          lang={language}
          allowFontScaling={false}
          numberOfLines={1}
          adjustsFontSizeToFit={!single}
          minimumFontScale={0.22}
          style={{
            fontSize,
            lineHeight: single ? (compact ? 112 : 200) : fontSize * 1.2,
            fontWeight: '900',
            textAlign: 'center',
            fontFamily: fonts.contentBlack,
            color: colors.inkFaint,
            opacity: 0.32,
          }}
        >
          {hint}
        </Text>
      )}
      {strokes.length > 0 && (
        <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} viewBox={`0 0 ${SPACE} ${SPACE}`}>
          {strokes.map((stroke, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a stroke is its place in the order of writing.
            <NumberedStroke key={i} stroke={stroke} number={i + 1} place={places[i]} size={size} />
          ))}
        </Svg>
      )}
    </View>
  );
}

interface NumberedStrokeProps {
  stroke: GuideStroke;
  number: number;
  place?: GuidePoint;
  size: number;
}

function NumberedStroke({ stroke, number, place, size }: NumberedStrokeProps) {
  const { colors, fonts } = useAppTheme();
  return (
    <G>
      <Path
        d={guideStrokePath(stroke, SPACE, SPACE)}
        stroke={colors.accent}
        strokeOpacity={0.35}
        strokeWidth={0.018 * SPACE}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      {place && (
        <SvgText
          x={place[0] * SPACE}
          y={place[1] * SPACE}
          fontSize={size * SPACE}
          fontWeight="700"
          fontFamily={fontStack(fonts.latinBold)}
          fill={colors.accentInk}
        >
          {number}
        </SvgText>
      )}
    </G>
  );
}

const styles = StyleSheet.create({
  hint: { justifyContent: 'center', pointerEvents: 'none' },
});
