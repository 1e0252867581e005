import { StyleSheet, View } from 'react-native';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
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
      {badge > 0 && (
        <View style={styles.badge}>
          <Num style={styles.count}>{Math.min(99, badge)}</Num>
        </View>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 12, paddingHorizontal: 4 },
  label: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#C2493D',
  },
  count: { color: '#FFFFFF', fontSize: 11 },
});
