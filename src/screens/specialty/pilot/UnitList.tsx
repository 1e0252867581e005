import { View } from 'react-native';
import type { ThaiPilotUnit } from '../../../courses/thaiPilot/pilot';
import { academyCard } from '../../../ui/styleHelpers';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { UnitRow } from './UnitRow';

interface Props {
  units: readonly ThaiPilotUnit[];
  completed: ReadonlySet<string>;
  onOpen(unitId: string): void;
}

export function UnitList({ units, completed, onOpen }: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={academyCard(colors)}>
      {units.map((unit, i) => (
        <View key={unit.id} style={i > 0 && { borderTopWidth: hairline, borderTopColor: colors.academyLine }}>
          <UnitRow unit={unit} completed={completed.has(unit.id)} onPress={() => onOpen(unit.id)} />
        </View>
      ))}
    </View>
  );
}
