import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStudyDesign } from '../../ui/theme/useStudyDesign';
import { useFrames } from '../useFrames';
import { FocusSquare } from './FocusSquare';
import type { StrokeOrderPlayer } from './StrokeOrderPlayer';
import { StrokeStrip } from './StrokeStrip';
import type { StrokeOrderSource } from './strokeOrderSource';
import { UnitRow } from './UnitRow';
import { usePlayerValue } from './usePlayerValue';

interface Props {
  source: StrokeOrderSource;
  player: StrokeOrderPlayer;
}

/** Writes the text character after character, in place of the pad. */
export function StrokeOrderPanel({ source, player }: Props) {
  const { pad } = useStudyDesign();
  useFrames(useCallback((ms: number) => player.tick(ms), [player]));

  const stroke = usePlayerValue(player, ({ index }) => Math.min(index, source.strokes.length - 1));
  const shown = source.strokes[stroke]?.unit ?? 0;
  const unit = source.units[shown];
  return (
    <View testID="stroke-order-panel" style={[styles.panel, { backgroundColor: pad }]}>
      {unit && (
        <>
          {source.labels.length > 1 && <UnitRow source={source} player={player} shown={shown} />}
          <FocusSquare unit={unit} player={player} stroke={stroke} />
          <StrokeStrip key={shown} source={source} unit={unit} player={player} stroke={stroke} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, padding: 8, gap: 8 },
});
