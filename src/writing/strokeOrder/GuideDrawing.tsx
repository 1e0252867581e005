import Svg, { Circle, G, Line, Path, Text as SvgText } from 'react-native-svg';
import { fontStack } from '../../platform/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { cellOfLanguage, inSquareCells, squareCells } from '../guides/guideCells';
import { type GuideStroke, guideStrokePath } from '../guides/guideStroke';
import { visibleChars } from '../guides/visibleChars';

interface Props {
  text: string;
  language: string;
  strokes: GuideStroke[];
  current: number;
}

const SIZE = 1000;

/** How the letters of the guides fill their cells. */
const LETTERS = { en: { size: 1, baseline: 0.8 }, other: { size: 0.88, baseline: 0.83 } };

/** A guide over its own faint letters. */
export function GuideDrawing({ text, language, strokes, current }: Props) {
  const { colors, fonts } = useAppTheme();
  const chars = visibleChars(text);
  const placed = inSquareCells(strokes, chars.length, cellOfLanguage(language));
  const letters = language === 'en' ? LETTERS.en : LETTERS.other;
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${SIZE} ${SIZE}`}>
      <G stroke={colors.line} strokeWidth={2} strokeDasharray="14 18">
        <Line x1={500} y1={25} x2={500} y2={975} />
        <Line x1={25} y1={500} x2={975} y2={500} />
      </G>
      {squareCells(chars.length).map(({ x, y, w }, i) => (
        <SvgText
          // biome-ignore lint/suspicious/noArrayIndexKey: a character is its place in the text
          key={i}
          x={(x + w / 2) * SIZE}
          y={(y + w * letters.baseline) * SIZE}
          fontSize={w * letters.size * SIZE}
          fontFamily={fontStack(fonts.contentRegular)}
          textAnchor="middle"
          fill={colors.ink}
          fillOpacity={0.08}
        >
          {chars[i]}
        </SvgText>
      ))}
      {placed.map((stroke, i) => (
        <Path
          // biome-ignore lint/suspicious/noArrayIndexKey: a stroke is its place in the order of writing
          key={i}
          d={guideStrokePath(stroke, SIZE, SIZE)}
          fill="none"
          strokeLinecap="round"
          strokeLinejoin="round"
          stroke={i === current ? colors.accent : colors.ink}
          strokeWidth={i === current ? 18 : 12}
          strokeOpacity={i <= current ? 0.9 : 0.18}
        />
      ))}
      {placed.map((stroke, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a stroke is its place in the order of writing
        <StrokeStart key={i} stroke={stroke} number={i + 1} isCurrent={i === current} />
      ))}
    </Svg>
  );
}

function StrokeStart({
  stroke,
  number,
  isCurrent,
}: {
  stroke: GuideStroke;
  number: number;
  isCurrent: boolean;
}) {
  const { colors, fonts } = useAppTheme();
  const [x, y] = (stroke.commands[0]?.p ?? []).map((at) => at * SIZE);
  if (x === undefined || y === undefined) return null;
  return (
    <G>
      {isCurrent && (
        <Circle cx={x} cy={y} r={13} fill={colors.accent} stroke={colors.surface} strokeWidth={5} />
      )}
      <SvgText
        x={Math.max(20, x - 28)}
        y={Math.max(45, y - 18)}
        fontSize={34}
        fontWeight="800"
        fontFamily={fontStack(fonts.latinBold)}
        fill={isCurrent ? colors.accentInk : colors.ink3}
      >
        {number}
      </SvgText>
    </G>
  );
}
