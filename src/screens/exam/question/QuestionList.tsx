import { Fragment, memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ExamReviewAnswer } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SectionLabel } from '../kit/SectionLabel';
import { chunkByPassage, type PassageChunk, type QuestionGroup } from '../rules/questionGroups';
import { PassageBlock } from './PassageBlock';
import { QuestionCard, type QuestionCardProps } from './QuestionCard';

interface Props extends Pick<QuestionCardProps, 'disabled' | 'instantFeedback' | 'onSelect' | 'onStudy'> {
  groups: QuestionGroup[];
  answers: Record<string, string>;
  reviewAnswers?: Map<string, ExamReviewAnswer>;
  /** How many variations each question has. */
  variationCounts?: Map<string, number>;
  /** Reports the card of each question, or the text above it. */
  onPlace(questionId: string, card: View | null): void;
}

/** All questions of a paper, section by section. */
export const QuestionList = memo(function QuestionList({ groups, ...props }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const sections = useMemo(
    () => groups.map((group) => ({ ...group, chunks: chunkByPassage(group.questions) })),
    [groups],
  );
  return sections.map(({ sectionId, section, questions, chunks }) => (
    <Fragment key={sectionId}>
      <SectionLabel title={section?.title || t('exam.ungrouped')} count={questions.length} />
      {section?.instructions ? (
        <AcademyText numberOfLines={2} style={[styles.instructions, { color: colors.ink3 }]}>
          {section.instructions}
        </AcademyText>
      ) : null}
      {chunks.map((chunk) => (
        <Chunk key={chunk.questions[0]?.id} chunk={chunk} {...props} />
      ))}
    </Fragment>
  ));
});

function Chunk({ chunk, ...props }: Omit<Props, 'groups'> & { chunk: PassageChunk }) {
  const { answers, reviewAnswers, variationCounts, onPlace } = props;
  const { passage, questions } = chunk;
  const isShared = questions.length > 1 && passage !== '';
  const [first] = questions;
  return (
    <>
      {isShared && first && <SharedPassage chunk={chunk} firstId={first.id} onPlace={onPlace} />}
      {questions.map((question) => {
        const reviewAnswer = reviewAnswers?.get(question.id);
        return (
          <PlacedQuestion
            key={question.id}
            question={question}
            selectedAnswer={reviewAnswer?.selectedAnswer ?? answers[question.id] ?? ''}
            onSelect={props.onSelect}
            reviewAnswer={reviewAnswer}
            disabled={props.disabled}
            hidePassage={isShared}
            instantFeedback={props.instantFeedback}
            variationCount={variationCounts?.get(question.id)}
            onStudy={props.onStudy}
            onPlace={isShared && question === first ? undefined : onPlace}
          />
        );
      })}
    </>
  );
}

interface SharedPassageProps extends Pick<Props, 'onPlace'> {
  chunk: PassageChunk;
  /** The text counts as the place of this question, because it has to be read first. */
  firstId: string;
}

const SharedPassage = memo(function SharedPassage({ chunk, firstId, onPlace }: SharedPassageProps) {
  const { t } = useUiLocale();
  return (
    <View ref={(text) => onPlace(firstId, text)}>
      <PassageBlock title={t('exam.passageCount', { n: chunk.questions.length })} text={chunk.passage} />
    </View>
  );
});

/** Memoised, so that only the question whose answer changes is drawn again. */
const PlacedQuestion = memo(function PlacedQuestion({
  onPlace,
  ...card
}: QuestionCardProps & Partial<Pick<Props, 'onPlace'>>) {
  return (
    <View ref={(view) => onPlace?.(card.question.id, view)}>
      <QuestionCard {...card} />
    </View>
  );
});

const styles = StyleSheet.create({ instructions: { fontSize: 12.5, lineHeight: 18 } });
