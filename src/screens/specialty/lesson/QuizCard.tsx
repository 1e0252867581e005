import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpecialtyQuiz } from '../../../courses/specialty/lesson';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AnswerExplanation } from '../../../lessons/questions/AnswerExplanation';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';
import { AcademyText } from '../../../ui/AcademyText';
import { Circle, CircleCheck, CircleX } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  quiz: SpecialtyQuiz;
  /** Turns the options, to the same order on every visit. Without it they stand as written. */
  seed?: string;
  /** The place of the chosen option as authored. */
  chosen?: number;
  onChoose(option: number): void;
}

/** A question whose answer can be changed at any time. */
export function QuizCard({ quiz, seed, chosen, onChoose }: Props) {
  const { question, choices, answerIndex, explanation } = quiz;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const order = useMemo(
    () =>
      seed === undefined
        ? choices.map((_, place) => place)
        : stableChoiceOrder(choices, answerIndex, seed).originalIndexes,
    [choices, answerIndex, seed],
  );
  const isAnswered = chosen !== undefined;
  const lookOf = (option: number) => {
    if (isAnswered && option === answerIndex) return { Mark: CircleCheck, color: colors.olive };
    if (isAnswered && option === chosen) return { Mark: CircleX, color: colors.redInk };
    return { Mark: Circle, color: colors.blue };
  };
  return (
    <LessonCard>
      <AcademyText style={[styles.question, { color: colors.ink }]}>{question}</AcademyText>
      <View role="radiogroup" aria-label={question} style={styles.options}>
        {order.map((option) => {
          const { Mark, color } = lookOf(option);
          const text = choices[option] ?? '';
          const isChosen = option === chosen;
          return (
            <Tap
              key={text}
              role="radio"
              label={text}
              hint={t(isChosen ? 'academy.specialty.selected' : 'academy.specialty.selectOption')}
              on={isChosen}
              haptic="selection"
              onPress={() => onChoose(option)}
              style={[styles.option, { backgroundColor: tint(color, isAnswered ? '1c' : '0f') }]}
            >
              <Mark size={19} strokeWidth={2.2} color={color} />
              <AcademyText choice style={[styles.text, { color: colors.ink }]}>
                {text}
              </AcademyText>
            </Tap>
          );
        })}
      </View>
      {isAnswered && <AnswerExplanation isRight={chosen === answerIndex}>{explanation}</AnswerExplanation>}
    </LessonCard>
  );
}

const styles = StyleSheet.create({
  question: { fontSize: 15, lineHeight: 23, fontWeight: '800' },
  options: { gap: 8 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 14,
  },
  text: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '600' },
});
