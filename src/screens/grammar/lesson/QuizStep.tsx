/*
 * Shows the quiz questions as cards and works out the score from the run at each render with
 * quizResult, so no result is stored that could disagree with the answers. A chosen option goes
 * through `choose` into run.quiz. When all questions have an answer, the score card appears, and
 * after a fail it offers a retake.
 */
import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { StarterLessonCoach } from '../../../lessons/coach/StarterLessonCoach';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { AcademyText } from '../../../ui/AcademyText';
import { RotateCcw } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ChoiceQuestion } from './ChoiceQuestion';
import type { StepProps } from './GrammarRunner';
import { choose, quizResult } from './grammarRun';
import { QuestionTitle } from './QuestionTitle';

/** Two of three answers have to be right. */
export function QuizStep({ lesson, run, onChange }: StepProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // `passed` does not wait for the last answer: with two right answers and the third question
  // still open it is already true. The coach at the end depends on `passed` alone and can
  // therefore show before the score card, which needs allAnswered.
  const { right, passed, allAnswered } = quizResult(run, lesson);
  // A retake empties run.quiz as a whole, right answers included. Removing the old answers is what
  // makes new ones possible, because `choose` keeps the first answer to a question and ignores a
  // second. Practice, listening and shadowing stay as they were.
  return (
    <>
      {lesson.quiz.map((question, i) => (
        <LessonCard key={question.id}>
          <QuestionTitle>{t('krGrammar.quizN', { n: i + 1, question: question.question })}</QuestionTitle>
          <ChoiceQuestion
            label={question.question}
            question={question}
            seed={`korean-grammar-quiz|${question.id}`}
            chosen={run.quiz[question.id]}
            explanation={question.hint}
            onChoose={(option) => onChange({ ...run, quiz: choose(run.quiz, question.id, option) })}
          />
        </LessonCard>
      ))}
      <SpokenVerdict answer={allAnswered ? right : undefined}>
        {allAnswered && (
          <LessonCard color={passed ? colors.olive : colors.accent} style={styles.score}>
            <AcademyText style={[styles.figure, { color: passed ? colors.oliveInk : colors.accentInk }]}>
              {t('krGrammar.quizScore', { score: right, total: lesson.quiz.length })}
            </AcademyText>
            <AcademyText style={[styles.text, { color: colors.ink2 }]}>
              {t(passed ? 'krGrammar.quizPass' : 'krGrammar.quizFail')}
            </AcademyText>
            {!passed && (
              <Tap onPress={() => onChange({ ...run, quiz: {} })} style={styles.retake}>
                <RotateCcw size={15} strokeWidth={2.4} color={colors.accentInk} />
                <Text style={[styles.label, { color: colors.accentInk }]}>{t('krGrammar.retake')}</Text>
              </Tap>
            )}
          </LessonCard>
        )}
      </SpokenVerdict>
      {passed && <StarterLessonCoach guide={lesson.coach} mode="recall" />}
    </>
  );
}

const styles = StyleSheet.create({
  score: { alignItems: 'center', gap: 2 },
  figure: { fontSize: 18, lineHeight: 26, fontWeight: '800' },
  text: { fontSize: 14, lineHeight: 21 },
  retake: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingHorizontal: 12 },
  label: { fontSize: 14, fontWeight: '700' },
});
