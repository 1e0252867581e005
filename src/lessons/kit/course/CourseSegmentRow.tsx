import { StyleSheet, View } from 'react-native';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ON_TINT } from '../academyTints';
import type { AcademyCourseSegment } from './courseRecords';

export function CourseSegmentRow({ segment, accent }: { segment: AcademyCourseSegment; accent: string }) {
  const { label, options, selected, onSelect } = segment;
  const { colors } = useAppTheme();
  const say = useAcademyContent();
  return (
    <View style={styles.row}>
      <AcademyText style={[styles.label, { color: colors.ink2 }]}>{label}</AcademyText>
      <View
        role="radiogroup"
        aria-label={say(label)}
        style={[styles.track, { backgroundColor: colors.glassTrack }]}
      >
        {options.map((option, i) => (
          <Tap
            key={option}
            label={say(option)}
            role="radio"
            on={i === selected}
            room={6}
            onPress={() => onSelect(i)}
            style={[styles.option, i === selected && { backgroundColor: accent }]}
          >
            <AcademyText style={[styles.text, { color: i === selected ? ON_TINT : colors.ink2 }]}>
              {option}
            </AcademyText>
          </Tap>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { fontSize: 13, fontWeight: '700' },
  track: { flexDirection: 'row', borderRadius: 16, padding: 3 },
  option: { minHeight: 28, borderRadius: 14, paddingHorizontal: 14, justifyContent: 'center' },
  text: { fontSize: 13, fontWeight: '700' },
});
