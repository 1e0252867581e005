/*
 * Draws the three steps of a lesson inside the course shell, then a closing view once the run is
 * completed. It keeps no state: a tap builds a new run with the helpers of `lessonRun` and hands
 * it to `onChange`, and the owner passes it back for the next render. Texts, colours and the place
 * of the learner's own try come in as props, so different academies can share it. The quiz step
 * holds the learner until the lesson is passed, while the earlier steps can be left freely.
 */
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { CourseRunnerShell } from '../../../lessons/runner/CourseRunnerShell';
import { StepFooter } from '../../../lessons/runner/StepFooter';
import { AcademyText } from '../../../ui/AcademyText';
import { CircleCheck } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { AcademyQuestionCard } from './AcademyQuestionCard';
import { ExamplesStep } from './ExamplesStep';
import { AcademyLessonCoaching, type CoachingPart } from './LessonCoaching';
import type { OpenLesson } from './LessonPage';
import { LessonParagraph } from './LessonParagraph';
import { LessonTask } from './LessonTask';
import { answer, isPassed, LAST_STEP, move } from './lessonRun';

export interface LessonTexts {
  examples: string;
  quiz: string;
  vocabulary: string;
  complete: string;
  completed: string;
  back: string;
  /**
   * This and `model` label the task, so a lesson without one needs neither.
   */
  practice?: string;
  model?: string;
  /** Says what is left to do when the lesson also has a task. */
  answerAll?: string;
}

interface Props extends OpenLesson {
  language: string;
  /** What the lesson belongs to. */
  group: string;
  texts: LessonTexts;
  /** The colour of the section, and that of the button that leads on. */
  accent: string;
  fill: string;
  /** The step after which learners try for themselves. */
  triesAfter: 'examples' | 'quiz';
  /** The test id of the button that leads on. */
  nextTestID?: string;
}

/** A lesson: what it teaches, its sentences and words, and its questions. */
export function LessonRunner(props: Props) {
  const { lesson, language, texts, accent, run, triesAfter, onChange, onClose } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // Indexed by step, so the order must match the blocks drawn below: 0 explanation, 1 examples, 2
  // quiz. An index outside the list gets no name.
  const stepName = [t('academy.step.learn'), texts.examples, texts.quiz][run.step] ?? '';
  // Needs each answer right and the whole checklist ticked. With two questions and a checklist of
  // three, two right answers and two ticks still give false.
  const passed = isPassed(run, lesson);
  // A lesson without coaching yields a falsy value here, which React draws as nothing, so the
  // places that call this need no check of their own.
  const coach = (part: CoachingPart) =>
    lesson.coaching && (
      <AcademyLessonCoaching coaching={lesson.coaching} examples={lesson.examples} part={part} />
    );
  const goOn = () => {
    // Completion is tested first because a completed run keeps step 2. Otherwise a press on the
    // button labelled `texts.back` would save the lesson again instead of closing it.
    if (run.completed) onClose();
    else if (run.step < LAST_STEP) onChange(move(run, 1));
    else props.onComplete();
  };
  // Ignores completion; the footer swaps in `texts.back` for a completed run.
  const next = run.step < LAST_STEP ? t('common.continue') : texts.complete;

  // The shell counts from 1, so step 0 reads as 1 of 3. Each step block also checks `completed`,
  // since the quiz would otherwise stand below the closing view. Question cards are keyed by their
  // text but answered by position, so two questions with the same wording would clash as keys. The
  // personal try follows the examples or the quiz as `triesAfter` says; after the quiz it gives
  // way to a task, if the lesson has one.
  return (
    <CourseRunnerShell
      usesBackButton
      eyebrow={[props.group, stepName, t('academy.estimatedMinutes', { n: props.about.minutes })].join(' · ')}
      title={lesson.title}
      stepIndex={run.step + 1}
      stepCount={LAST_STEP + 1}
      isCompleted={run.completed}
      eyebrowTint={accent}
      progressTint={accent}
      onClose={onClose}
      footer={
        <StepFooter
          label={run.completed ? texts.back : next}
          fill={props.fill}
          testID={props.nextTestID}
          canGoOn={run.step < LAST_STEP || passed || run.completed}
          isFirst={run.step === 0}
          onPrevious={run.completed ? undefined : () => onChange(move(run, -1))}
          onPrimary={goOn}
        />
      }
    >
      {run.completed ? (
        <View style={styles.completed}>
          <CircleCheck size={72} strokeWidth={1.8} color={colors.olive} />
          <AcademyText role="heading" style={[styles.done, { color: colors.ink }]}>
            {texts.completed}
          </AcademyText>
          <AcademyText style={[styles.summary, { color: colors.ink2 }]}>{lesson.title}</AcademyText>
        </View>
      ) : (
        <View style={[academyCard(colors), styles.step]}>
          <AcademyText role="heading" style={[styles.stepName, { color: colors.ink }]}>
            {stepName}
          </AcademyText>
          <AcademyText style={[styles.summary, { color: colors.ink2 }]}>{lesson.summary}</AcademyText>
        </View>
      )}
      {!run.completed && run.step === 0 && (
        <>
          {coach('start')}
          <View style={[academyCard(colors), styles.explanation]}>
            <LessonParagraph>{lesson.explanation}</LessonParagraph>
          </View>
        </>
      )}
      {!run.completed && run.step === 1 && (
        <ExamplesStep
          lesson={lesson}
          language={language}
          accent={accent}
          wordsTitle={texts.vocabulary}
          before={coach('readMission')}
          after={triesAfter === 'examples' && coach('personalTry')}
        />
      )}
      {!run.completed && run.step === LAST_STEP && (
        <>
          {lesson.quiz.map((question, i) => (
            <AcademyQuestionCard
              key={question.question}
              number={i + 1}
              question={question}
              chosen={run.answers[i]}
              onChoose={(option) => onChange(answer(run, i, option))}
            />
          ))}
          {lesson.practice && (
            <LessonTask
              task={lesson.practice}
              language={language}
              title={texts.practice}
              modelLabel={texts.model}
              run={run}
              onChange={onChange}
            />
          )}
          {!passed && (
            <AcademyText style={[styles.summary, { color: colors.ink3 }]}>
              {(lesson.practice && texts.answerAll) || t('academy.answerAll')}
            </AcademyText>
          )}
          {triesAfter === 'quiz' && !lesson.practice && coach('personalTry')}
          {coach('takeaway')}
        </>
      )}
    </CourseRunnerShell>
  );
}

const styles = StyleSheet.create({
  step: { padding: 14, gap: 4 },
  stepName: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  summary: { fontSize: 14, lineHeight: 21 },
  explanation: { padding: 14 },
  completed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  done: { fontSize: 22, lineHeight: 30, fontWeight: '900' },
});
