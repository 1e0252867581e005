/*
 * Shows an example as a numbered sentence with its translation and a button to hear it. Unlike
 * `SoundExample` it has no separate reading and hides nothing, so it needs no state.
 */
import { StyleSheet, View } from 'react-native';
import type { SpecialtyExample } from '../../../courses/specialty/lesson';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AudioButton } from './AudioButton';
import { ExampleLine, ExampleNote, ExampleNumber } from './ExampleParts';
import type { Accent } from './SpecialtyRunner';

interface Props {
  example: SpecialtyExample;
  number: number;
  accent: Accent;
  /**
   * Handed to `AudioButton` as it is; the caller decides how the text is played.
   */
  onPlay(text: string): void;
}

/** A sentence as one says it. */
export function UsageExample({ example, number, accent, onPlay }: Props) {
  const { colors } = useAppTheme();
  return (
    <LessonCard>
      <View style={styles.row}>
        <ExampleNumber number={number} accent={accent} />
        <View style={styles.texts}>
          <ExampleLine example={example} />
          <AcademyText style={[styles.text, { color: colors.ink2 }]}>{example.translation}</AcademyText>
        </View>
        <AudioButton text={example.korean} accent={accent} onPress={onPlay} />
      </View>
      {example.note && <ExampleNote>{example.note}</ExampleNote>}
    </LessonCard>
  );
}

/**
 * `flex-start` keeps number and button at the top when the sentence wraps, and `minWidth: 0` lets
 * it wrap instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  text: { fontSize: 14, lineHeight: 21 },
});
