import { StyleSheet, View } from 'react-native';
import { useIsBetweenDock } from '../StageFrame';
import { StudyBookCapsule } from './StudyBookCapsule';
import { StudyCountRing } from './StudyCountRing';

interface Props {
  /** What a screen reader hears around the count. */
  spokenBefore: string[];
  spokenAfter: (string | undefined)[];
  label: string;
  tint: string;
  current: number;
  total: number;
  lesson?: string;
  detail?: string;
  onBookPress?(): void;
  maxWidth: number;
}

/** The corner above a stage, or the last lines beside it: the book, and how far the learner is today. */
export function PhaseProgress(props: Props) {
  const isBetween = useIsBetweenDock();
  const total = Math.max(0, props.total);
  const current = Math.min(total, Math.max(0, props.current));
  const spoken = [...props.spokenBefore, `${current} / ${total}`, ...props.spokenAfter];
  return (
    <View
      accessible
      role="group"
      testID="study-phase-progress"
      aria-label={spoken.filter(Boolean).join(' · ')}
      style={[styles.corner, isBetween && styles.beside, { maxWidth: props.maxWidth }]}
    >
      <StudyBookCapsule lesson={props.lesson} detail={props.detail} onPress={props.onBookPress} />
      <StudyCountRing label={props.label} tint={props.tint} current={current} total={total} />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { alignItems: 'flex-end', gap: 3 },
  beside: { alignItems: 'flex-start' },
});
