import { StyleSheet, View } from 'react-native';
import type { Icon } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { fonts } from '../../../ui/theme/fonts';
import { CREAM, useRadioPalette } from './palette';
import { RadioPressable } from './RadioPressable';

interface Props {
  Icon: Icon;
  label: string;
  onPress(): void;
  size?: number;
  iconSize?: number;
  color?: string;
  /** Whether the icon is filled in its color. */
  fill?: boolean;
  /** A number at its upper corner; nothing for 0. */
  badge?: number;
}

export function RoundButton(props: Props) {
  const { Icon, label, onPress, size = 36, iconSize = 17, fill = false, badge = 0 } = props;
  const { chip, cardRing, ink2, accent } = useRadioPalette();
  const color = props.color ?? ink2;
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <RadioPressable
      label={label}
      onPress={onPress}
      room={5}
      style={[styles.button, round, { backgroundColor: chip, borderColor: cardRing }]}
      pressedStyle={{ opacity: 0.7 }}
    >
      <Icon color={color} size={iconSize} strokeWidth={2.2} fill={fill ? color : 'none'} />
      {badge > 0 && (
        <View style={[styles.badge, { backgroundColor: accent }]}>
          <Text style={styles.count}>{badge}</Text>
        </View>
      )}
    </RadioPressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  badge: { position: 'absolute', top: -4, right: -4, minWidth: 16, paddingHorizontal: 4, borderRadius: 8 },
  count: { fontFamily: fonts.latinBold, fontSize: 9.5, lineHeight: 16, textAlign: 'center', color: CREAM },
});
