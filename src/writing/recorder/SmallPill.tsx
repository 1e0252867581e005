import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../ui/theme/useStudyDesign';

interface Props {
  label: string;
  /** Drawn in the accent. */
  accent?: boolean;
  /** Chosen or not, where it can be. */
  on?: boolean;
  icon?: ReactNode;
  iconAfter?: ReactNode;
  onPress(): void;
}

/** The text buttons around the recorder. */
export function SmallPill({ label, accent = false, on, icon, iconAfter, onPress }: Props) {
  const { colors } = useAppTheme();
  const { nested } = useStudyDesign();
  const isLit = accent || on;
  return (
    <Tap
      on={on}
      room={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: isLit ? colors.accentSoft : nested }]}
    >
      {icon}
      <Text numberOfLines={1} style={[styles.label, { color: isLit ? colors.accentInk : colors.ink2 }]}>
        {label}
      </Text>
      {iconAfter}
    </Tap>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 30,
    borderRadius: radius.pill,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  label: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
});
