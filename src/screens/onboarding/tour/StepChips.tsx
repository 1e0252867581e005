import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { type Timeline, usePhase } from './timeline';

interface Props {
  p: Timeline;
  litAt: readonly number[];
  labels: readonly string[];
}

/** The steps of a scene; the one that plays is lit. */
export function StepChips({ p, litAt, labels }: Props) {
  const { colors } = useAppTheme();
  const lit = usePhase(p, litAt);
  return (
    <View aria-hidden style={styles.row}>
      {labels.map((label, at) => {
        const isLit = at === lit;
        const color = isLit ? colors.onAccent : colors.ink3;
        return (
          <View
            key={label}
            testID={isLit ? 'lit-chip' : undefined}
            style={[styles.chip, { backgroundColor: isLit ? colors.accent : colors.glass }]}
          >
            <Text style={{ fontSize: 11, fontFamily: fonts.latinBold, color }}>{at + 1}</Text>
            <Text style={{ fontSize: 11.5, fontFamily: fonts.uiMedium, color }}>{label}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    height: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
});
