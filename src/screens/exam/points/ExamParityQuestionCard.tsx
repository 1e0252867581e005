import { StyleSheet, View } from 'react-native';
import type { ExamQuestion, KnowledgePracticeResult } from '../../../core/records/exam';
import { twoDigits } from '../../../core/twoDigits';
import { isSameAnswerKey } from '../../../courses/examQuestions';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LearningText } from '../../../lessons/kit/LearningText';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { AcademyText } from '../../../ui/AcademyText';
import { CircleCheck, CircleX, FileText, Volume2 } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamGlassPill } from '../kit/ExamGlassPill';
import { StableCard } from '../kit/StableCard';
import { ChoiceList } from '../question/ChoiceList';
import { PassageBlock } from '../question/PassageBlock';
import { QuestionText } from '../question/QuestionText';
import { correctKeyOf, normalizeOptions } from '../rules/options';
import { extractAnswerExplanation } from '../rules/teaching';
import { useChosenScript } from '../rules/useChosenScript';

interface Props {
  question: ExamQuestion;
  /** Its place in the list, from 0. */
  index: number;
  /** The paper that it comes from. */
  badge?: string;
  chosen?: string;
  /** The server's verdict. */
  result?: KnowledgePracticeResult['results'][number];
  /** The server is still judging the choice. */
  isSent: boolean;
  onSelect(key: string): void;
  onAudio(): void;
}

const MOST_WORDS = 5;

/** A question outside its paper. It is judged at once, and the answer can still be changed. */
export function ExamParityQuestionCard(props: Props) {
  const { question, index, badge, chosen = '', result, isSent, onSelect, onAudio } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const shown = useChosenScript()(question);
  const { promptText, passageText, options } = shown;
  const choices = normalizeOptions(options);
  const correctAnswer = result?.correctAnswer || question.correctAnswer || '';
  const correctKey = correctKeyOf(choices, correctAnswer);
  const isCorrect = result?.isCorrect ?? isSameAnswerKey(chosen, correctAnswer);
  const isAnswered = chosen !== '';
  const asked = promptText || t('exam.ps.stemMissing');
  return (
    <StableCard strong tintColor={colors.accent} cornerRadius={19} style={styles.card}>
      <View style={styles.head}>
        <Text lang="en" style={[styles.number, { color: colors.ink3 }]}>
          {`QUESTION ${question.questionNumber || twoDigits(index + 1)}`}
        </Text>
        <View style={styles.badge}>
          {badge ? <ExamGlassPill icon={FileText} title={badge} color={colors.blue} /> : null}
        </View>
        {question.audioUrl && (
          <Tap
            label={t('exam.audio')}
            onPress={onAudio}
            style={[styles.speaker, { backgroundColor: tint(colors.accent, '1f') }]}
          >
            <Volume2 size={15} strokeWidth={2.3} color={colors.accentInk} />
          </Tap>
        )}
      </View>
      {passageText ? <PassageBlock title={t('exam.ps.readingMaterial')} text={passageText} /> : null}
      <QuestionText text={asked} style={styles.prompt} />
      {choices.length === 0 && (
        <AcademyText style={[styles.text, { color: colors.ink3 }]}>{t('exam.ps.noOptions')}</AcademyText>
      )}
      <ChoiceList
        {...{ choices, chosen, correctKey, onSelect }}
        question={asked}
        isRevealed={isAnswered}
        disabled={isSent}
      />
      <SpokenVerdict answer={chosen} style={[styles.verdict, { borderTopColor: colors.line }]}>
        {isAnswered && <Verdict {...{ isCorrect, correctKey }} question={shown} />}
      </SpokenVerdict>
    </StableCard>
  );
}

interface VerdictProps {
  question: ExamQuestion;
  isCorrect: boolean;
  correctKey: string;
}

function Verdict({ question, isCorrect, correctKey }: VerdictProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const ink = isCorrect ? colors.greenInk : colors.redInk;
  const Mark = isCorrect ? CircleCheck : CircleX;
  const explanation = extractAnswerExplanation(question);
  const words = (question.vocabulary ?? [])
    .slice(0, MOST_WORDS)
    .map(({ baseForm, surfaceText }) => baseForm || surfaceText)
    .filter(Boolean);
  return (
    <>
      <View style={styles.verdictRow}>
        <Mark size={16} strokeWidth={2.3} color={ink} />
        <AcademyText style={[styles.strong, { color: ink }]}>
          {isCorrect ? t('exam.ps.correct') : t('exam.ps.incorrectWithAnswer', { answer: correctKey || '—' })}
        </AcademyText>
      </View>
      {explanation ? (
        <AcademyText style={[styles.text, { color: colors.ink2 }]}>{explanation}</AcademyText>
      ) : null}
      {words.length > 0 && (
        <LearningText style={[styles.text, { color: colors.ink3 }]}>{words.join(' · ')}</LearningText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  number: { fontSize: 10.5, letterSpacing: 0.8, fontWeight: '800' },
  badge: { flex: 1, minWidth: 0, flexDirection: 'row' },
  speaker: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  prompt: { fontSize: 15, lineHeight: 23, fontWeight: '600' },
  verdict: { gap: 7, paddingTop: 11, borderTopWidth: 0.6 },
  verdictRow: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  strong: { flex: 1, fontSize: 13, lineHeight: 19, fontWeight: '800' },
  text: { fontSize: 13, lineHeight: 20 },
});
