import { StyleSheet, View } from 'react-native';
import { Minus, Plus } from '../icons';
import { Tap } from '../Tap';
import { Text } from '../Text';
import { useAppTheme } from '../theme/useAppTheme';
import { RowText, rowStyles } from './SheetRow';
import { useSheetColors } from './sheetPalette';

export interface AppSheetStepperProps {
  title: string;
  subtitle?: string;
  valueText: string;
  canDecrease: boolean;
  canIncrease: boolean;
  onDecrease: () => void;
  onIncrease: () => void;
  decreaseLabel: string;
  increaseLabel: string;
}

export function AppSheetStepper(props: AppSheetStepperProps) {
  const { colors, fonts } = useAppTheme();
  const { nested } = useSheetColors();
  return (
    <View style={rowStyles.row}>
      <RowText title={props.title} subtitle={props.subtitle} />
      <View style={[styles.box, { backgroundColor: nested }]}>
        <Step
          icon={Minus}
          label={props.decreaseLabel}
          enabled={props.canDecrease}
          onPress={props.onDecrease}
        />
        <Text live="status" style={[styles.value, { color: colors.ink, fontFamily: fonts.latinBold }]}>
          {props.valueText}
        </Text>
        <Step
          icon={Plus}
          label={props.increaseLabel}
          enabled={props.canIncrease}
          onPress={props.onIncrease}
        />
      </View>
    </View>
  );
}

interface StepProps {
  icon: typeof Plus;
  label: string;
  enabled: boolean;
  onPress: () => void;
}

function Step({ icon: Icon, label, enabled, onPress }: StepProps) {
  const { colors } = useAppTheme();
  const { card } = useSheetColors();
  return (
    <Tap
      label={label}
      disabled={!enabled}
      room={{ top: 9, bottom: 9, left: 4, right: 4 }}
      onPress={onPress}
      style={[styles.button, { backgroundColor: card }, !enabled && rowStyles.dimmed]}
    >
      <Icon color={colors.ink2} size={16} strokeWidth={2.6} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 3, borderRadius: 12 },
  button: { width: 30, height: 30, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  value: { minWidth: 44, textAlign: 'center', fontSize: 15, fontWeight: '700' },
});
