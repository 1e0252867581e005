import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusGrid } from './FocusGrid';
import { PolyCell } from './PolyCell';
import { StartBadges } from './StartBadges';
import type { StrokeOrderPlayer } from './StrokeOrderPlayer';
import type { StrokeOrderUnit } from './strokeOrderSource';
import { ThaiCell } from './ThaiCell';

const LARGEST = 290;

interface Props {
  unit: StrokeOrderUnit;
  player: StrokeOrderPlayer;
  /** The current stroke. */
  stroke: number;
}

/** The character that is being written, as large as the place allows. */
export function FocusSquare({ unit, player, stroke }: Props) {
  const [side, setSide] = useState(0);
  return (
    <View
      style={styles.place}
      onLayout={({ nativeEvent: { layout } }) => setSide(Math.min(layout.width, layout.height, LARGEST))}
    >
      {side > 0 && (
        <View style={{ width: side, height: side }}>
          <FocusGrid />
          {unit.kind === 'poly' ? (
            <PolyCell unit={unit} player={player} />
          ) : (
            <ThaiCell unit={unit} player={player} />
          )}
          <StartBadges unit={unit} player={player} stroke={stroke} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, minHeight: 0, alignItems: 'center', justifyContent: 'center' },
});
