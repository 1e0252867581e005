import { StyleSheet, View } from 'react-native';
import { FullPage } from '../../../ui/FullPage';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { PracticeCard } from './PracticeCard';
import { ProgressCard } from './ProgressCard';
import { ResultCard } from './ResultCard';
import { ResultDock } from './ResultDock';
import type { ResultLayoutProps } from './resultProps';

/** Room for the first two cards, and for a third in which something can be read. */
const ROOM_FOR_CARDS = 510;

/** The result on a phone: the cards fill the page, or scroll on a small one; the ways on stay at its foot. */
export function CompactResult(props: ResultLayoutProps) {
  const page = useFocusIfLost();
  const hasPractice = props.learnIds.length > 0 || props.figures.weak.length > 0;
  return (
    <View ref={page} style={styles.page}>
      <FullPage least={hasPractice ? ROOM_FOR_CARDS : 0} style={styles.cards}>
        <ResultCard {...props} />
        <ProgressCard newCount={props.figures.newCount} ownBook={props.customReview?.book} />
        <View style={styles.rest}>{hasPractice && <PracticeCard {...props} />}</View>
      </FullPage>
      <ResultDock {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 0, gap: 12 },
  cards: { gap: 12 },
  rest: { flex: 1, minHeight: 0 },
});
