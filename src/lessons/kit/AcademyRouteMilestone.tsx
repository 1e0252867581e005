import { StyleSheet, View } from 'react-native';
import { AcademyText, useAcademyContent } from '../../ui/AcademyText';
import { Flag } from '../../ui/icons';
import { tint } from '../../ui/styleHelpers';

/**
 * What the learner can do from here on.
 * @public So far, routes are drawn by the other `AcademyRoute…` files.
 */
export function AcademyRouteMilestone({ label, color }: { label: string; color: string }) {
  const say = useAcademyContent();
  return (
    <View
      accessible
      role="group"
      aria-label={say(label)}
      style={[styles.strip, { backgroundColor: tint(color, '14') }]}
    >
      <Flag size={14} color={color} fill={color} />
      <AcademyText numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 9 },
  label: { flex: 1, fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
});
