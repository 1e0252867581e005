import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AnswerButton } from '../../../lessons/questions/AnswerButton';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { AcademyText } from '../../../ui/AcademyText';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { Chip } from '../teach/Chip';
import { TeachCard } from '../teach/TeachCard';
import type { ShownQuiz } from './chapterPractice';

interface Props {
  quiz: ShownQuiz;
  number: number;
  picked?: number;
  showHint: boolean;
  /** Whether a wrong answer can be changed. */
  allowRetry: boolean;
  onPick(option: number): void;
  onToggleHint(): void;
}

export function QuizCard(props: Props) {
  const { quiz, number, picked, showHint, allowRetry, onPick, onToggleHint } = props;
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const isAnswered = picked !== undefined;
  const isRight = picked === quiz.answerIndex;
  const isLocked = isAnswered && (isRight || !allowRetry);
  return (
    <TeachCard>
      <View style={styles.head}>
        <Chip label={`Q${number}`} color={colors.accentInk} />
        <SpokenVerdict answer={picked}>
          {isAnswered && (
            <AcademyText style={[styles.small, { color: isRight ? colors.oliveInk : colors.amberInk }]}>
              {t(isRight ? 'grammar.correct' : 'grammar.rememberAgain')}
            </AcademyText>
          )}
        </SpokenVerdict>
        {!isAnswered && (
          <Tap expanded={showHint} room={10} onPress={onToggleHint}>
            <AcademyText style={[styles.small, { color: colors.blueInk }]}>
              {t(showHint ? 'grammar.hideHint' : 'grammar.showHint')}
            </AcademyText>
          </Tap>
        )}
      </View>
      <AcademyText style={[styles.prompt, { color: colors.ink }]}>{quiz.prompt}</AcademyText>
      {showHint && !isAnswered && (
        <View style={[styles.hint, { backgroundColor: tint(colors.blue, '1a') }]}>
          <AcademyText style={[styles.text, { color: colors.blueInk }]}>
            {t('grammar.hint', { hint: quiz.hint })}
          </AcademyText>
        </View>
      )}
      <View role="radiogroup" aria-label={quiz.prompt} style={styles.options}>
        {quiz.options.map((option, i) => (
          <AnswerButton
            key={option}
            text={option}
            isRight={i === quiz.answerIndex}
            isChosen={i === picked}
            isAnswered={isAnswered}
            disabled={isLocked}
            onPress={() => onPick(i)}
          />
        ))}
      </View>
      <SpokenVerdict answer={picked}>
        {isAnswered && (
          <AcademyText style={[styles.text, { color: colors.ink2 }]}>{quiz.explain}</AcademyText>
        )}
      </SpokenVerdict>
    </TeachCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  small: { fontSize: 13, lineHeight: 18, fontWeight: '700' },
  prompt: { fontSize: 16, lineHeight: 24, fontWeight: '800' },
  hint: { borderRadius: 12, padding: 10 },
  text: { fontSize: 14, lineHeight: 21 },
  options: { gap: 8 },
});
