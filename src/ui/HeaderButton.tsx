import { StyleSheet } from 'react-native';
import type { Icon } from './icons';
import { LiquidGlassSurface } from './LiquidGlassSurface';
import { Tap } from './Tap';
import { useAppTheme } from './theme/useAppTheme';

interface Props {
  icon: Icon;
  onPress?: () => void;
  accessibilityLabel: string;
  /** Read after the label: the number of things that wait behind the button. */
  value?: string;
}

/** The round glass button of the bars. */
export function HeaderButton({ icon: Drawing, onPress, accessibilityLabel, value }: Props) {
  const { colors } = useAppTheme();
  return (
    <Tap
      label={accessibilityLabel}
      value={value}
      room={8}
      onPress={onPress}
      style={styles.area}
      pressedStyle={{ opacity: 0.55 }}
    >
      <LiquidGlassSurface kind="control" radius={19} castsShadow={false} contentStyle={styles.face}>
        <Drawing color={colors.ink2} size={18} strokeWidth={2.2} />
      </LiquidGlassSurface>
    </Tap>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  face: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center' },
});
