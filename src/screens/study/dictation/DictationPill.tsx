import { StyleSheet } from 'react-native';
import { glassControlStyle } from '../../../ui/glassControlStyle';
import type { Icon } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  Icon: Icon;
  title: string;
  /** Only for a pill that stays pressed. */
  selected?: boolean;
  onPress(): void;
}

export function DictationPill({ Icon: Sign, title, selected, onPress }: Props) {
  const { colors, isDark } = useAppTheme();
  const ink = selected ? colors.accentInk : colors.ink2;
  return (
    <Tap
      label={title}
      on={selected}
      room={4}
      onPress={onPress}
      style={[styles.pill, glassControlStyle(isDark), selected && { backgroundColor: colors.accentSoft }]}
      pressedStyle={{ opacity: 0.75 }}
    >
      <Sign size={15} strokeWidth={2.2} color={ink} />
      <Text numberOfLines={1} style={[styles.title, { color: ink }]}>
        {title}
      </Text>
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 36,
    borderRadius: 18,
    paddingHorizontal: 13,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  title: { fontSize: 13, fontWeight: '600' },
});
