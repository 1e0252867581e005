import { Fragment, memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ExamReviewAnswer } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SectionLabel } from '../kit/SectionLabel';
import { chunkByPassage, type QuestionGroup } from '../rules/questionGroups';
import { Passage } from './Passage';
import { QuestionCard, type QuestionCardProps } from './QuestionCard';

interface Props extends Pick<QuestionCardProps, 'disabled' | 'instantFeedback' | 'onSelect' | 'onStudy'> {
  groups: QuestionGroup[];
  answers: Record<string, string>;
  reviewAnswers?: Map<string, ExamReviewAnswer>;
  /** How many variations each question has. */
  variationCounts?: Map<string, number>;
  /** Where a card lies in the page. */
  onPlace(questionId: string, y: number): void;
}

/** All questions of a paper, section by section. */
export const QuestionList = memo(function QuestionList(props: Props) {
  const { groups, answers, reviewAnswers, variationCounts, onPlace } = props;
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
      {chunks.map((chunk) => {
        const isShared = chunk.questions.length > 1 && chunk.passage !== '';
        return (
          <Fragment key={chunk.questions[0]?.id}>
            {isShared && (
              <Passage title={t('exam.passageCount', { n: chunk.questions.length })} text={chunk.passage} />
            )}
            {chunk.questions.map((question) => {
              const reviewAnswer = reviewAnswers?.get(question.id);
              return (
                <View
                  key={question.id}
                  onLayout={(event) => onPlace(question.id, event.nativeEvent.layout.y)}
                >
                  <QuestionCard
                    question={question}
                    selectedAnswer={reviewAnswer?.selectedAnswer ?? answers[question.id] ?? ''}
                    onSelect={props.onSelect}
                    reviewAnswer={reviewAnswer}
                    disabled={props.disabled}
                    hidePassage={isShared}
                    instantFeedback={props.instantFeedback}
                    variationCount={variationCounts?.get(question.id)}
                    onStudy={props.onStudy}
                  />
                </View>
              );
            })}
          </Fragment>
        );
      })}
    </Fragment>
  ));
});

const styles = StyleSheet.create({ instructions: { fontSize: 12.5, lineHeight: 18 } });
