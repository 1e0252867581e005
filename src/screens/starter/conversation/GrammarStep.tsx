import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { RotateCcw } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StepProps } from './AdvancedRunner';
import { ExampleLines } from './ExampleLines';

/** The pattern of the lesson with its examples. */
export function GrammarStep({ lesson, course }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <>
      {lesson.grammarPoint ? (
        <View style={[styles.pattern, { backgroundColor: tint(colors.accent, '1a') }]}>
          <AcademyText style={[styles.patternText, { color: colors.accentInk }]}>
            {lesson.grammarPoint.pattern}
          </AcademyText>
        </View>
      ) : (
        <View style={styles.row}>
          <RotateCcw size={16} strokeWidth={2.3} color={colors.greenInk} />
          <AcademyText style={[styles.heading, { color: colors.greenInk }]}>
            {t('adv.stageReview')}
          </AcademyText>
        </View>
      )}
      <AcademyText style={[styles.text, { color: colors.ink }]}>
        {lesson.explanation ?? t('adv.noNewGrammar')}
      </AcademyText>
      {lesson.grammarExamples.length > 0 && (
        <>
          <AcademyText role="heading" style={[styles.heading, { color: colors.ink3 }]}>
            {t('adv.examples')}
          </AcademyText>
          <ExampleLines isNamed lesson={lesson} ttsLang={course.ttsLang} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pattern: { padding: 18, borderRadius: 18 },
  patternText: { fontSize: 21, lineHeight: 30, fontWeight: '900', textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  text: { fontSize: 16, lineHeight: 25 },
});
