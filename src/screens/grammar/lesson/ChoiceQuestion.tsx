import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnswerExplanation } from '../../../lessons/questions/AnswerExplanation';
import { stableChoiceOrder } from '../../../lessons/questions/stableChoiceOrder';
import { AcademyText } from '../../../ui/AcademyText';
import { Circle, CircleCheck, CircleX } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  question: { options: readonly string[]; answerIndex: number };
  /** Keeps the options in one order, on every visit. */
  seed: string;
  /** The place of the chosen option as authored. */
  chosen?: number;
  explanation: string;
  onChoose(option: number): void;
}

/** The options of a question. The first choice holds, and shows which one was right. */
export function ChoiceQuestion({ question, seed, chosen, explanation, onChoose }: Props) {
  const { options, answerIndex } = question;
  const { colors } = useAppTheme();
  const order = useMemo(
    () => stableChoiceOrder(options, answerIndex, seed).originalIndexes,
    [options, answerIndex, seed],
  );
  const isAnswered = chosen !== undefined;
  const lookOf = (option: number) => {
    if (isAnswered && option === answerIndex) return { Mark: CircleCheck, color: colors.olive };
    if (isAnswered && option === chosen) return { Mark: CircleX, color: colors.redInk };
    return { Mark: Circle, color: colors.blue };
  };
  return (
    <View style={styles.options}>
      {order.map((option) => {
        const { Mark, color } = lookOf(option);
        const text = options[option] ?? '';
        return (
          <Tap
            key={text}
            label={text}
            on={isAnswered ? option === chosen : undefined}
            disabled={isAnswered}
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
      {isAnswered && <AnswerExplanation isRight={chosen === answerIndex}>{explanation}</AnswerExplanation>}
    </View>
  );
}

const styles = StyleSheet.create({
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
