import { StyleSheet, View } from 'react-native';
import { useKeyLanding } from '../../../ui/useKeyLanding';
import { PracticeCard } from './PracticeCard';
import { ProgressCard } from './ProgressCard';
import { ResultCard } from './ResultCard';
import { ResultDock } from './ResultDock';
import type { ResultLayoutProps } from './resultProps';

/** The result on a phone: the cards fill the page, the ways on stay at its foot. */
export function CompactResult(props: ResultLayoutProps) {
  const page = useKeyLanding();
  const hasPractice = props.learnIds.length > 0 || props.figures.weak.length > 0;
  return (
    <View ref={page} style={styles.page}>
      <ResultCard {...props} />
      <ProgressCard newCount={props.figures.newCount} ownBook={props.customReview?.book} />
      <View style={styles.rest}>{hasPractice && <PracticeCard {...props} />}</View>
      <ResultDock {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 0, gap: 12 },
  rest: { flex: 1, minHeight: 0 },
});
