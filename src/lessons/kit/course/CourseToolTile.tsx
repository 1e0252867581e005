import { StyleSheet } from 'react-native';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ToolBadge } from '../ToolBadge';
import type { AcademyCourseTool } from './courseRecords';

/** One way to work with a course, as wide as the others beside it. */
export function CourseToolTile({
  icon: Mark,
  label,
  color,
  filled,
  badge = 0,
  onPress,
}: Omit<AcademyCourseTool, 'key'>) {
  const { colors } = useAppTheme();
  const say = useAcademyContent();
  return (
    <Tap
      label={badge > 0 ? `${say(label)}, ${badge}` : say(label)}
      haptic="selection"
      onPress={onPress}
      style={[academyCard(colors), styles.tile]}
    >
      <Mark size={21} strokeWidth={2.2} color={color} fill={filled ? color : 'none'} />
      <AcademyText
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        style={[styles.label, { color: colors.ink2 }]}
      >
        {label}
      </AcademyText>
      {badge > 0 && <ToolBadge count={badge} color="#C2493D" />}
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 12, paddingHorizontal: 4 },
  label: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
});
