/*
 * Draws a lesson of one section step by step, with the section's name in the eyebrow and its
 * colour on the shell, the step card and the coaching. The run comes from the caller and goes back
 * through `onChange` as a changed copy, so nothing is remembered here. Going on from the quiz
 * calls `onComplete`, and the closing view appears when the caller returns a run marked as
 * completed.
 */
import { StyleSheet, View } from 'react-native';
import type { AcademyLesson } from '../../../courses/academyLessons';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { CourseRunnerShell } from '../../../lessons/runner/CourseRunnerShell';
import { AcademyText } from '../../../ui/AcademyText';
import { CircleCheck } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExamplesStep } from '../lesson/ExamplesStep';
import { AcademyLessonCoaching, type CoachingPart } from '../lesson/LessonCoaching';
import { LessonFooter } from '../lesson/LessonFooter';
import { LessonParagraph } from '../lesson/LessonParagraph';
import { answer, isAllRight, LAST_STEP, type LessonRun, move } from '../lesson/lessonRun';
import { QuestionCard } from '../lesson/QuestionCard';
import { sectionLook, sectionTint } from './section';

/**
 * In the order of `run.step`. The length is also the shell's step count, so it must stay one more
 * than `LAST_STEP`: three names for steps 0 to 2.
 */
const STEPS: MessageKey[] = ['academy.step.learn', 'academy.step.examples', 'academy.step.practice'];

interface Props {
  lesson: AcademyLesson;
  minutes: number;
  language: string;
  section: string;
  /**
   * Its step is expected within 0 to 2, as `startAt` and `move` leave it; for any other, no step
   * content would be drawn.
   */
  run: LessonRun;
  onChange(run: LessonRun): void;
  onComplete(): void;
  onClose(): void;
}

/** A lesson: what it teaches, its sentences and words, and its questions. */
export function MultilingualLesson(props: Props) {
  const { lesson, language, section, run, onChange, onClose } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  // Blue for `grammar`, amber for `exam` and olive for any other section, in the shades of the
  // current theme.
  const accent = sectionTint(section, colors);
  // A step outside the list would be named like the first one.
  const stepName = t(STEPS[run.step] ?? 'academy.step.learn');
  const allRight = isAllRight(run, lesson.quiz);
  // Puts `start` ahead of the explanation, `readMission` and `personalTry` around the examples,
  // and `takeaway` after the quiz. A lesson without coaching simply goes without them.
  const coach = (part: CoachingPart) =>
    lesson.coaching && (
      <AcademyLessonCoaching
        coaching={lesson.coaching}
        examples={lesson.examples}
        part={part}
        tint={accent}
      />
    );
  // One button serves three purposes: it moves forward on steps 0 and 1, asks for completion on
  // step 2, and closes a completed run. The completed case comes first, since finishing leaves the
  // step at 2.
  const goOn = () => {
    if (run.completed) onClose();
    else if (run.step < LAST_STEP) onChange(move(run, 1));
    else props.onComplete();
  };

  // Answers are stored by question position and `move` keeps them, so a learner who goes back and
  // returns finds them still chosen. Each step's content tests `completed` as well as the step,
  // which keeps the quiz from showing under the closing view.
  return (
    <CourseRunnerShell
      usesBackButton
      eyebrow={[
        t(sectionLook(section).name),
        stepName,
        t('academy.estimatedMinutes', { n: props.minutes }),
      ].join(' · ')}
      title={lesson.title}
      stepIndex={run.step + 1}
      stepCount={STEPS.length}
      isCompleted={run.completed}
      eyebrowTint={accent}
      progressTint={accent}
      onClose={onClose}
      footer={
        <LessonFooter
          pane={section}
          run={run}
          canGoOn={run.step < LAST_STEP || allRight || run.completed}
          onPrevious={() => onChange(move(run, -1))}
          onPrimary={goOn}
        />
      }
    >
      {run.completed ? (
        <View style={styles.completed}>
          <CircleCheck size={72} strokeWidth={1.8} color={colors.olive} />
          <AcademyText role="heading" style={[styles.done, { color: colors.ink }]}>
            {t('academy.lessonComplete')}
          </AcademyText>
          <AcademyText style={[styles.summary, { color: colors.ink2 }]}>{lesson.title}</AcademyText>
        </View>
      ) : (
        <View style={[academyCard(colors), styles.step, { borderColor: accent }]}>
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
          before={coach('readMission')}
          after={coach('personalTry')}
        />
      )}
      {!run.completed && run.step === LAST_STEP && (
        <>
          {lesson.quiz.map((question, i) => (
            <QuestionCard
              key={question.question}
              number={i + 1}
              question={question}
              chosen={run.answers[i]}
              onChoose={(option) => onChange(answer(run, i, option))}
            />
          ))}
          {!allRight && (
            <AcademyText style={[styles.summary, { color: colors.ink3 }]}>
              {t('academy.answerAll')}
            </AcademyText>
          )}
          {coach('takeaway')}
        </>
      )}
    </CourseRunnerShell>
  );
}

/**
 * The step card sets its own border width here; its accent colour stands last in the style list,
 * so it wins over a border colour from `academyCard`.
 */
const styles = StyleSheet.create({
  step: { padding: 14, gap: 4, borderWidth: 1.5 },
  stepName: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  summary: { fontSize: 14, lineHeight: 21 },
  explanation: { padding: 14 },
  completed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  done: { fontSize: 22, lineHeight: 30, fontWeight: '900' },
});
