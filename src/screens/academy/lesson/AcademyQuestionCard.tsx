import { StyleSheet, View } from 'react-native';
import type { AcademyLesson } from '../../../courses/academyLessons';
import { useUiLocale } from '../../../i18n/uiLocale';
import { OptionTap } from '../../../lessons/questions/OptionTap';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { explained } from '../../../lessons/questions/verdict';
import { AcademyText } from '../../../ui/AcademyText';
import { CircleCheck, CircleX } from '../../../ui/icons';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  /** Counted from 1. */
  number: number;
  question: AcademyLesson['quiz'][number];
  chosen?: number;
  onChoose(option: number): void;
}

const letter = (place: number) => String.fromCharCode(65 + place);

/** A question with its options. Only the chosen one is marked, so that a wrong choice does not give the answer away. */
export function AcademyQuestionCard({ number, question, chosen, onChoose }: Props) {
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const title = `${number}. ${question.question}`;
  return (
    <View style={[academyCard(colors), styles.card]}>
      <AcademyText style={[styles.question, { color: colors.ink }]}>{title}</AcademyText>
      <View role="radiogroup" aria-label={title} style={styles.options}>
        {question.options.map((option, place) => {
          const isChosen = place === chosen;
          const isRight = place === question.answer;
          const mark = isRight ? colors.green : isDark ? '#E07A6E' : '#C2493D';
          const Verdict = isRight ? CircleCheck : CircleX;
          return (
            <OptionTap
              key={option}
              text={option}
              isRight={isRight}
              isChosen={isChosen}
              isAnswered={isChosen}
              onPress={() => onChoose(place)}
              style={[
                { borderColor: isChosen ? mark : colors.line },
                isChosen && { backgroundColor: tint(mark, '14') },
              ]}
            >
              <View style={[styles.letter, { backgroundColor: isChosen ? mark : colors.surfaceSoft }]}>
                <AcademyText
                  style={{ fontSize: 12, fontWeight: '800', color: isChosen ? colors.onAccent : colors.ink2 }}
                >
                  {letter(place)}
                </AcademyText>
              </View>
              <AcademyText choice style={[styles.text, { color: colors.ink }]}>
                {option}
              </AcademyText>
              {isChosen && <Verdict size={18} strokeWidth={2.4} color={mark} />}
            </OptionTap>
          );
        })}
      </View>
      <SpokenVerdict answer={chosen}>
        {chosen !== undefined && (
          <AcademyText style={[styles.explanation, { color: colors.ink2 }]}>
            {explained(t, chosen === question.answer, question.explanation)}
          </AcademyText>
        )}
      </SpokenVerdict>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  question: { fontSize: 16, lineHeight: 24, fontWeight: '800' },
  options: { gap: 8 },
  letter: { width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, fontSize: 15, lineHeight: 22 },
  explanation: { fontSize: 13, lineHeight: 20 },
});
