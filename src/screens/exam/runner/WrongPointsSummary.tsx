import { StyleSheet, View } from 'react-native';
import type { ExamAttemptReview } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Pill } from '../kit/Pill';
import { SectionLabel } from '../kit/SectionLabel';
import { rankWrongKnowledgePoints } from '../rules/scoring';

interface Props {
  review: ExamAttemptReview;
  onStudy(pointId: string): void;
}

/** The exam points to work on first. */
export function WrongPointsSummary({ review, onStudy }: Props) {
  const { t } = useUiLocale();
  const points = rankWrongKnowledgePoints(review.answers);
  if (points.length === 0) return null;
  return (
    <View style={styles.block}>
      <SectionLabel title={t('exam.wrongPriority')} count={points.length} />
      <View style={styles.pills}>
        {points.map(({ id, name, wrong }) => (
          <Pill key={id} tone="red" label={`${name} ×${wrong}`} onPress={() => onStudy(id)} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 9 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
