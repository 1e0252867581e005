import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ExamKnowledgePointStudy, ExamQuestion } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { CircleQuestionMark, RefreshCw } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { Screen } from '../../../ui/Screen';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamCapsuleButton } from '../kit/ExamCapsuleButton';
import { ExamInlineError } from '../kit/ExamInlineError';
import { ExamParityStatus } from '../kit/ExamParityStatus';
import { ExamProminentButton } from '../kit/ExamProminentButton';
import { SectionLabel } from '../kit/SectionLabel';
import { silenceNote, useRecording } from '../question/useRecording';
import { ExamParityQuestionCard } from './ExamParityQuestionCard';
import { NextPoints } from './NextPoints';
import { PointProgress } from './PointProgress';
import { RoundResult } from './RoundResult';
import { SourcePapers } from './SourcePapers';
import { TeachingCard } from './TeachingCard';
import { usePracticeRound } from './usePracticeRound';

interface Props {
  pointId: string;
  point: ExamKnowledgePointStudy;
  /** Shown when the page could not be updated; nothing on it is lost. */
  failure?: ReactNode;
}

/** The explanation of an exam point, and a round of its questions. */
export function PointStudy({ pointId, point, failure }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const round = usePracticeRound(pointId, point);
  const { answers, result, message, answered, isPending } = round;
  const { questions = [], variations = [] } = point;
  const startRecording = useRecording();
  const page = useRef<ScrollView>(null);
  // The result of the round and the next points stand at the top.
  useEffect(() => {
    if (result) page.current?.scrollTo({ y: 0, animated: true });
  }, [result]);

  async function play({ audioUrl }: ExamQuestion): Promise<void> {
    if (!(await startRecording(audioUrl))) round.setMessage(t(silenceNote('exam.ps.noAudio')));
  }
  const card = (question: ExamQuestion, index: number, badge?: string) => (
    <ExamParityQuestionCard
      key={question.id}
      question={question}
      index={index}
      badge={badge}
      chosen={answers[question.id]}
      result={result?.results.find(({ questionId }) => questionId === question.id)}
      isSent={isPending}
      onSelect={(key) => round.select(question.id, key)}
      onAudio={() => void play(question)}
    />
  );
  return (
    <View style={styles.fill}>
      <Screen scrollRef={page} header={<AcademySubpageHeader title={point.canonicalName} />}>
        {failure}
        <PointProgress
          progress={result?.progress ?? point.progress}
          isLighted={result?.lighted === true}
          answered={answered}
          correct={round.correct}
        />
        <LiveView live="status">{result && <RoundResult result={result} />}</LiveView>
        {result && <NextPoints after={pointId} isLighted={result.lighted} />}
        <SectionLabel title={t('exam.ps.teach')} />
        <TeachingCard point={point} />
        <SourcePapers questions={questions} />
        <SectionLabel title={t('exam.ps.verify')} count={questions.length} />
        {questions.length === 0 && (
          <ExamParityStatus
            icon={CircleQuestionMark}
            title={t('exam.ps.noItems')}
            message={t('exam.ps.noItemsMsg')}
          />
        )}
        {questions.map((question, i) => card(question, i, question.paperTitle))}
        {variations.length > 0 && <SectionLabel title={t('exam.ps.transfer')} count={variations.length} />}
        {variations.map((question, i) => card(question, i, t('exam.ps.variant')))}
      </Screen>
      <View
        style={[
          styles.bar,
          { backgroundColor: colors.bg, borderTopColor: colors.line, paddingBottom: 10 + bottom },
        ]}
      >
        {message ? <ExamInlineError message={message} /> : null}
        <View style={styles.actions}>
          <ExamCapsuleButton
            icon={RefreshCw}
            label={t('exam.ps.reviewHub')}
            onPress={() => navigate('ExamReview')}
          />
          <ExamProminentButton
            label={isPending ? t('exam.ps.submitting') : t('exam.ps.finishRound', { count: answered })}
            enabled={answered > 0}
            busy={isPending}
            onPress={() => void round.finish()}
            style={styles.fill}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  bar: { paddingHorizontal: 14, paddingTop: 10, gap: 8, borderTopWidth: hairline },
  actions: { flexDirection: 'row', gap: 9 },
});
