import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { newId } from '../../../core/newId';
import { useSubmitKnowledgeReview } from '../../../core/queries/useExam';
import type { ExamQuestion, ExamReviewItem, KnowledgeReviewResult } from '../../../core/records/exam';
import { labelLevel } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { RefreshCw, Sparkles } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { ExamGlassPill } from '../kit/ExamGlassPill';
import { ExamInlineError } from '../kit/ExamInlineError';
import { ExamProminentButton } from '../kit/ExamProminentButton';
import { StableCard } from '../kit/StableCard';
import { silenceNote, useRecording } from '../question/useRecording';
import { ExamParityQuestionCard } from './ExamParityQuestionCard';
import { useExamCategoryLabel } from './useExamCategoryLabel';

interface Props {
  item: ExamReviewItem;
  onReviewed(): void;
  /** Reports where the card stands, once its questions have been replaced by the result. */
  onOutcome(top: number): void;
  onStudy(): void;
}

/** One exam point that is due, with its questions. */
export function ReviewItemCard({ item, onReviewed, onOutcome, onStudy }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const labelOf = useExamCategoryLabel();
  const { knowledgePoint: point, questions = [] } = item;
  const [answers, setAnswers] = useState<Record<string, string>>({});
  const [message, setMessage] = useState('');
  const [runId] = useState(newId);
  const { mutate, data: result, isPending } = useSubmitKnowledgeReview(point.id);
  const startRecording = useRecording();
  const isTold = useRef(false);
  const meta = [
    labelOf(point.category),
    point.minLevel && labelLevel(point.minLevel),
    t('exam.ps.tapReview'),
  ];

  async function play({ audioUrl }: ExamQuestion): Promise<void> {
    if (!(await startRecording(audioUrl))) setMessage(t(silenceNote('exam.ps.noAudio')));
  }
  function submit(): void {
    setMessage('');
    const items = questions.map(({ id }) => ({
      questionId: id,
      source: 'official' as const,
      selectedAnswer: answers[id] ?? '',
    }));
    mutate({ runId, items }, { onSuccess: onReviewed, onError: (error) => setMessage(error.message) });
  }

  function onLayout({ nativeEvent }: LayoutChangeEvent): void {
    if (!result || isTold.current) return;
    isTold.current = true;
    onOutcome(nativeEvent.layout.y);
  }

  function body() {
    if (questions.length === 0) {
      return (
        <Tap onPress={onStudy}>
          <AcademyText style={[styles.text, { color: colors.accentInk }]}>
            {t('exam.ps.noReviewItems')}
          </AcademyText>
        </Tap>
      );
    }
    return (
      <>
        {questions.map((question, i) => (
          <ExamParityQuestionCard
            key={question.id}
            question={question}
            index={i}
            badge={question.paperTitle}
            chosen={answers[question.id]}
            isSent={isPending}
            onSelect={(key) => {
              setAnswers((now) => ({ ...now, [question.id]: key }));
              setMessage('');
            }}
            onAudio={() => void play(question)}
          />
        ))}
        <ExamProminentButton
          height={43}
          label={t(isPending ? 'exam.ps.submitting' : 'exam.ps.submitReview')}
          enabled={questions.every(({ id }) => answers[id])}
          busy={isPending}
          onPress={submit}
        />
      </>
    );
  }
  return (
    <StableCard cornerRadius={19} style={styles.card} onLayout={onLayout}>
      <View style={styles.head}>
        <RefreshCw size={18} strokeWidth={2.2} color={colors.red} />
        <Tap onPress={onStudy} style={styles.names}>
          <AcademyText style={[styles.name, { color: colors.ink }]}>{point.canonicalName}</AcademyText>
          <AcademyText style={[styles.meta, { color: colors.ink3 }]}>
            {meta.filter(Boolean).join(' · ')}
          </AcademyText>
        </Tap>
        <ExamGlassPill title={t('exam.ps.questionCount', { count: questions.length })} color={colors.red} />
      </View>
      {!result && body()}
      <LiveView live="status">{result && <Outcome {...result} />}</LiveView>
      {message ? <ExamInlineError message={message} /> : null}
    </StableCard>
  );
}

function Outcome({ passed, intervalDays }: KnowledgeReviewResult) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const Mark = passed ? Sparkles : RefreshCw;
  const ink = passed ? colors.greenInk : colors.redInk;
  const place = useFocusIfLost();
  const outcome = passed ? t('exam.ps.keepLit', { days: intervalDays }) : t('exam.ps.failedReschedule');
  return (
    <View
      ref={place}
      style={[styles.outcome, { backgroundColor: passed ? colors.greenSoft : colors.redSoft }]}
    >
      <Mark size={17} strokeWidth={2.2} color={ink} />
      <AcademyText style={[styles.text, { color: ink }]}>{outcome}</AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1, minWidth: 0 },
  name: { fontSize: 16, lineHeight: 23, fontWeight: '800' },
  meta: { fontSize: 12, lineHeight: 17 },
  text: { flexShrink: 1, fontSize: 13.5, lineHeight: 20, fontWeight: '700' },
  outcome: { flexDirection: 'row', alignItems: 'center', gap: 9, padding: 13, borderRadius: 14 },
});
