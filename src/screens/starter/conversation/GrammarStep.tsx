import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyText } from '../../../ui/AcademyText';
import { RotateCcw } from '../../../ui/icons';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { StepProps } from './AdvancedRunner';
import { SpokenLine } from './SpokenLine';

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
          <View style={[academyCard(colors), styles.card]}>
            {lesson.grammarExamples.map(({ text, reading, meaning }, i) => (
              <Fragment key={text}>
                {i > 0 && <AcademyRouteHairline colors={colors} />}
                <SpokenLine text={text} reading={reading} meaning={meaning} ttsLang={course.ttsLang} />
              </Fragment>
            ))}
          </View>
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
  card: { padding: 14, gap: 12 },
});
