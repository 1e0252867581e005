import { use, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { ExamQuestion, ExamReviewAnswer } from '../../../core/records/exam';
import { isSameAnswerKey, isWritingQuestion, normalizedDrillSkill } from '../../../courses/examQuestions';
import { useUiLocale } from '../../../i18n/uiLocale';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { glassCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { supportsContextualLookup } from '../../../words/lookup/answers/useLookupPresentation';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { Pill } from '../kit/Pill';
import { correctKeyOf, normalizeOptions } from '../rules/options';
import { skillName } from '../rules/skillNames';
import { AnswerField } from './AnswerField';
import { ChoiceList } from './ChoiceList';
import { lacksRecording } from './lacksRecording';
import { PassageBlock } from './PassageBlock';
import { QuestionAudio } from './QuestionAudio';
import { QuestionText } from './QuestionText';
import { questionLookups } from './questionLookups';
import { ReviewNotes } from './ReviewNotes';
import { RevealContext } from './revealContext';
import { TeachingPanel } from './TeachingPanel';
import { VerdictBox } from './VerdictBox';
import { VocabularyPanel } from './VocabularyPanel';

export interface QuestionCardProps {
  question: ExamQuestion;
  /** A choice's key or the typed text; empty when unanswered. */
  selectedAnswer: string;
  onSelect(questionId: string, answer: string): void;
  /** Given once the server has judged. */
  reviewAnswer?: ExamReviewAnswer;
  disabled: boolean;
  /** Set when the text already stands above several questions. */
  hidePassage?: boolean;
  /** Judges a choice as soon as it is made. */
  instantFeedback?: boolean;
  /** The number of variations of this question. */
  variationCount?: number;
  onStudy?: (pointId: string) => void;
  /** Opens the variations of this question. */
  onVariations?: () => void;
}

/** One question of a paper, its answer, and what is to be said about it. */
export function QuestionCard(props: QuestionCardProps) {
  const { question, selectedAnswer, onSelect, reviewAnswer, disabled, instantFeedback = false } = props;
  const { variationCount = 0 } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const language = useLearningLanguage();
  const reveal = use(RevealContext);
  const [isChosenNow, setChosenNow] = useState(false);
  const lookups = useMemo(() => questionLookups(question), [question]);
  const choices = useMemo(() => normalizeOptions(question.options), [question.options]);

  const correctAnswer = reviewAnswer?.question.correctAnswer || question.correctAnswer || '';
  const correctKey = correctKeyOf(choices, correctAnswer);
  const isWriting = isWritingQuestion(question);
  const isSilent = lacksRecording(question);
  const isJudgedNow = !isWriting && instantFeedback && selectedAnswer !== '' && correctAnswer !== '';
  const isRevealed = reviewAnswer !== undefined || isJudgedNow;
  const isCorrect = reviewAnswer ? reviewAnswer.isCorrect : isSameAnswerKey(selectedAnswer, correctAnswer);
  const teaching = reviewAnswer?.question.teaching ?? question.teaching;

  const verdict = isCorrect ? 'exam.right' : 'exam.wrong';
  const writingState = selectedAnswer.trim() ? 'exam.savedPending' : 'exam.unanswered';
  const number = `Q${question.questionNumber || (question.orderNum ?? 0) + 1}`;
  const skill = skillName(normalizedDrillSkill(question.skill));
  const kind = [skill ? t(skill) : question.skill, question.itemType].filter(Boolean).join(' · ');
  const verdictInk = isWriting ? colors.blueInk : isCorrect ? colors.oliveInk : colors.redInk;
  const content = (
    <View style={[glassCard(colors), styles.card]}>
      <View style={styles.head}>
        <Num
          role="heading"
          aria-level={3}
          style={[styles.number, { color: isRevealed ? verdictInk : colors.ink3 }]}
        >
          {number}
        </Num>
        {reviewAnswer && (
          <>
            <AcademyText numberOfLines={1} style={[styles.kind, { color: colors.ink3 }]}>
              {kind}
            </AcademyText>
            <AcademyText style={[styles.verdict, { color: verdictInk }]}>
              {t(isWriting ? writingState : verdict)}
            </AcademyText>
          </>
        )}
      </View>
      {question.promptText ? <QuestionText text={question.promptText} style={styles.prompt} /> : null}
      <QuestionAudio src={question.audioUrl} />
      {isSilent && (
        <AcademyText style={[styles.note, { color: colors.amberInk, backgroundColor: colors.amberSoft }]}>
          {t('exam.yueAudioUnavailable')}
        </AcademyText>
      )}
      {question.passageText && !props.hidePassage ? (
        <PassageBlock title={t('exam.passage')} text={question.passageText} />
      ) : null}
      {choices.length > 0 ? (
        <ChoiceList
          {...{ choices, correctKey, isRevealed }}
          question={`${number} ${question.promptText ?? ''}`}
          chosen={selectedAnswer}
          disabled={disabled || isJudgedNow || isSilent}
          onSelect={(key) => {
            setChosenNow(true);
            onSelect(question.id, key);
          }}
        />
      ) : (
        <AnswerField
          value={selectedAnswer}
          isLong={isWriting}
          editable={!disabled}
          onChange={(text) => onSelect(question.id, text)}
        />
      )}
      <SpokenVerdict answer={selectedAnswer} isRestored={!isChosenNow}>
        {isJudgedNow && !reviewAnswer && <VerdictBox {...{ isCorrect, correctKey }} />}
      </SpokenVerdict>
      {reviewAnswer && (
        <ReviewNotes
          answer={reviewAnswer}
          isWriting={isWriting}
          correctKey={correctKey}
          onStudy={props.onStudy}
        />
      )}
      {isRevealed && teaching && <TeachingPanel teaching={teaching} />}
      {reviewAnswer && (
        <>
          <VocabularyPanel vocabulary={reviewAnswer.question.vocabulary ?? question.vocabulary ?? []} />
          <View style={styles.marks}>
            <Pill label={t('exam.shownExplain')} tone="green" />
            <Pill
              label={
                variationCount > 0 ? t('exam.variationN', { n: variationCount }) : t('exam.variationPending')
              }
              disabled={variationCount === 0}
              onPress={variationCount > 0 ? props.onVariations : undefined}
            />
          </View>
        </>
      )}
    </View>
  );
  return supportsContextualLookup(language) ? (
    <LookupScope language={language} lookups={lookups} onCard={reveal}>
      {content}
    </LookupScope>
  ) : (
    content
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  number: { fontSize: 14, fontWeight: '800' },
  kind: { flex: 1, fontSize: 12, lineHeight: 17 },
  verdict: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  prompt: { fontSize: 15.5, lineHeight: 24, fontWeight: '600' },
  note: { fontSize: 12.5, lineHeight: 19, padding: 10, borderRadius: 10, overflow: 'hidden' },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
});
