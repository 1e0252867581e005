import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { LetterInk, UncoveredInk } from '../thai/LetterInk';
import type { StrokeOrderPlayer } from './StrokeOrderPlayer';
import type { ThaiGlyph, ThaiUnit } from './strokeOrderSource';
import { useDemoColors } from './useDemoColors';
import { useDrawnShare, usePlayerValue } from './usePlayerValue';

/** A unit's square with some room around it, as a share of its side. */
export function thaiViewBox({ view: { x, y, side } }: ThaiUnit, room: number): string {
  const around = side * room;
  return `${x - around} ${y - around} ${side + 2 * around} ${side + 2 * around}`;
}

interface Props {
  unit: ThaiUnit;
  player: StrokeOrderPlayer;
}

/** A Thai letter with its marks in their real shape: faint as a whole, and inked as far as it is written. */
export function ThaiCell({ unit, player }: Props) {
  const { colors } = useAppTheme();
  return (
    <Svg style={StyleSheet.absoluteFill} viewBox={thaiViewBox(unit, 0.03)}>
      {unit.glyphs.map(({ transform, outline }) => (
        <Path key={transform} transform={transform} d={outline} fill={colors.line} />
      ))}
      {unit.glyphs.map((glyph) => (
        <WrittenLetter key={glyph.transform} glyph={glyph} player={player} />
      ))}
    </Svg>
  );
}

function WrittenLetter({ glyph, player }: { glyph: ThaiGlyph; player: StrokeOrderPlayer }) {
  const { done } = useDemoColors();
  const { outline, transform, strokes } = glyph;
  const isDone = usePlayerValue(player, () => strokes.every(({ index }) => player.progress(index) >= 1));
  if (isDone) return <Path transform={transform} d={outline} fill={done} />;
  return (
    <LetterInk outline={outline} transform={transform}>
      {strokes.map((stroke) => (
        <WrittenStroke key={stroke.index} stroke={stroke} player={player} />
      ))}
    </LetterInk>
  );
}

interface StrokeProps {
  stroke: ThaiGlyph['strokes'][number];
  player: StrokeOrderPlayer;
}

function WrittenStroke({ stroke, player }: StrokeProps) {
  const { current, done } = useDemoColors();
  const drawn = useDrawnShare(player, stroke.index);
  return <UncoveredInk ink={stroke.ink} progress={drawn} fill={drawn < 1 ? current : done} />;
}
