import { ScrollView, StyleSheet } from 'react-native';
import { LearningText } from '../../../lessons/kit/LearningText';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { CourseHandwritingItem } from './handwritingProgress';

interface Props {
  items: readonly CourseHandwritingItem[];
  current: string;
  marked: readonly string[];
  onChoose(place: number): void;
}

/** Gives way to the pad on a small phone, and scrolls then. */
export function ItemChips({ items, current, marked, onChoose }: Props) {
  const { colors } = useAppTheme();
  return (
    <ScrollView style={styles.strip} contentContainerStyle={styles.row} showsVerticalScrollIndicator={false}>
      {items.map(({ id, front }, i) => {
        const isCurrent = id === current;
        return (
          <Tap
            key={id}
            label={front}
            current={isCurrent}
            onPress={() => onChoose(i)}
            style={[
              styles.chip,
              {
                backgroundColor: isCurrent ? colors.accentSoft : colors.surfaceSoft,
                borderColor: isCurrent ? colors.accent : colors.line,
              },
            ]}
          >
            <LearningText
              style={[styles.text, { color: marked.includes(id) ? colors.oliveInk : colors.ink }]}
            >
              {front}
            </LearningText>
          </Tap>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 1, minHeight: 36 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { paddingHorizontal: 12, paddingVertical: 6, borderWidth: 1, borderRadius: 18 },
  text: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
});
