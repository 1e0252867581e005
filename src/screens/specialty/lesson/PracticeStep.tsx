import { StyleSheet } from 'react-native';
import { isSoundSystemKind, specialtyLanguage } from '../../../courses/specialty/kinds';
import type { SpecialtyQuiz } from '../../../courses/specialty/lesson';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StepIntro } from '../../../lessons/runner/StepIntro';
import { AcademyText } from '../../../ui/AcademyText';
import { BadgeCheck } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { QuizCard } from './QuizCard';
import { RelatedGrammar } from './RelatedGrammar';
import type { StepProps } from './SpecialtyRunner';
import { mustBeRight, questionKey } from './specialtyRun';

/** The question of the lesson, its drills, and the grammar that uses the form. */
export function PracticeStep({ kind, lesson, accent, run, onChange }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const cardOf = (key: string, drill?: SpecialtyQuiz) => (
    <QuizCard
      key={key}
      quiz={drill ?? lesson.quiz}
      mustBeRight={!drill && mustBeRight(kind)}
      seed={specialtyLanguage(kind) === 'en' ? `english-specialty|${key}` : undefined}
      isAboutSound={isSoundSystemKind(kind)}
      chosen={run.answers[key]}
      onChoose={(option) => onChange({ ...run, answers: { ...run.answers, [key]: option } })}
    />
  );
  return (
    <>
      <StepIntro
        icon={BadgeCheck}
        title={t('academy.specialty.step.practice')}
        text={t('academy.specialty.pickAnswer')}
        accent={accent}
      />
      {cardOf(questionKey(lesson.id))}
      {lesson.drills.length > 0 && !isSoundSystemKind(kind) && (
        <AcademyText role="heading" style={[styles.heading, { color: colors.ink }]}>
          {t('academy.specialty.drills')}
        </AcademyText>
      )}
      {lesson.drills.map((drill, i) => cardOf(questionKey(lesson.id, i), drill))}
      <RelatedGrammar pointIds={lesson.relatedGrammar} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '800', marginTop: 4 },
});
