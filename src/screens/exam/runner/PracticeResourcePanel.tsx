import { StyleSheet, View } from 'react-native';
import type { ExamMockSet, ExamQuestion } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { glassCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SectionLabel } from '../kit/SectionLabel';
import { VariationDrillCard } from './VariationDrillCard';

interface Props {
  mockSets: ExamMockSet[];
  variationQuestions: ExamQuestion[];
  /** The original questions of the variations. */
  sources: ExamQuestion[];
  onMockSet(mockSetId: string): void;
}

const MOST_SETS = 6;
const MOST_VARIATIONS = 8;

/** What goes deeper after a paper. */
export function PracticeResourcePanel({ mockSets, variationQuestions, sources, onMockSet }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  if (mockSets.length + variationQuestions.length === 0) return null;
  return (
    <>
      <SectionLabel title={t('exam.extraDrill')} />
      <AcademyText style={[styles.line, { color: colors.ink3 }]}>{t('exam.extraHint')}</AcademyText>
      {mockSets
        .slice(0, MOST_SETS)
        .map(({ id, title, setNumber = 0, totalQuestions, durationMinutes = 0 }) => (
          <Tap key={id} onPress={() => onMockSet(id)} style={[glassCard(colors), styles.card]}>
            <AcademyText style={[styles.line, { color: colors.accentInk }]}>
              {t('exam.mockSetItem', { n: setNumber })}
            </AcademyText>
            <AcademyText numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
              {title}
            </AcademyText>
            <AcademyText style={[styles.line, { color: colors.ink3 }]}>
              {t('exam.qMin', { q: totalQuestions, m: durationMinutes })}
            </AcademyText>
          </Tap>
        ))}
      {variationQuestions.length > 0 && (
        <View style={styles.list}>
          <SectionLabel title={t('exam.variation')} count={variationQuestions.length} />
          {variationQuestions.slice(0, MOST_VARIATIONS).map((question) => (
            <VariationDrillCard
              key={question.id}
              question={question}
              sourceQuestion={sources.find(
                ({ id }) => id === (question.sourceQuestionId || question.sectionId),
              )}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  card: { padding: 14, gap: 3 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '700' },
  line: { fontSize: 12, lineHeight: 18 },
});
