import { Animated, StyleSheet, View } from 'react-native';
import type { Icon } from '../../../../ui/icons';
import { Text } from '../../../../ui/Text';
import { fonts } from '../../../../ui/theme/fonts';
import { DEMO_COLORS } from '../demoColors';

type Share = Animated.AnimatedInterpolation<number>;

interface Props {
  label: string;
  icon: Icon;
  active: Share;
  /** 1 minus `active`. */
  inactive: Share;
}

export const DockItem = ({ label, icon: ItemIcon, active, inactive }: Props) => (
  <View style={styles.item}>
    <View style={{ width: 22, height: 22 }}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: inactive }]}>
        <ItemIcon size={22} color={DEMO_COLORS.faint} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: active }]}>
        <ItemIcon size={22} color={DEMO_COLORS.accentInk} />
      </Animated.View>
    </View>
    <Text style={styles.label}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  item: { width: 88, height: 54, alignItems: 'center', justifyContent: 'center', gap: 3 },
  label: { fontSize: 10, fontFamily: fonts.uiBold, color: DEMO_COLORS.accentInk },
});
