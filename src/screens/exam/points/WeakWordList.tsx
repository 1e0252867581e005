import { StyleSheet, View } from 'react-native';
import type { ExamWeakWord } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LearningText } from '../../../lessons/kit/LearningText';
import { AcademyText } from '../../../ui/AcademyText';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { Pill } from '../kit/Pill';
import { SectionLabel } from '../kit/SectionLabel';
import { StableCard } from '../kit/StableCard';

/** The words of questions that went wrong. */
export function WeakWordList({ words }: { words: ExamWeakWord[] }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <>
      <SectionLabel title={t('exam.ps.weakFromPapers')} count={words.length} />
      <StableCard>
        {words.map(({ id, baseForm, surfaceText, reading, meaning, word, role }, i) => (
          <View
            key={id ?? surfaceText}
            style={[styles.row, i > 0 && { borderTopWidth: hairline, borderTopColor: colors.line }]}
          >
            <View style={styles.texts}>
              <View style={styles.head}>
                <LearningText style={styles.word}>{baseForm || surfaceText}</LearningText>
                {reading ? (
                  <LearningText style={[styles.small, { color: colors.ink3 }]}>{reading}</LearningText>
                ) : null}
              </View>
              <AcademyText numberOfLines={1} style={[styles.small, { color: colors.ink2 }]}>
                {word?.translation || meaning}
              </AcademyText>
            </View>
            {role ? <Pill label={role} /> : null}
          </View>
        ))}
      </StableCard>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  word: { fontSize: 15.5, lineHeight: 22 },
  small: { fontSize: 12.5, lineHeight: 18 },
});
