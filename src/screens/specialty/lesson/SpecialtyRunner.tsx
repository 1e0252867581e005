/*
 * Runs one lesson through the steps in `STEPS` and saves it as done at the end. The runner owns
 * the `run` and the player and hands both to the view of the current step, which reports changes
 * through `onChange`. The footer asks `canGoOn` before it leads on, and `move` changes the step.
 * After the last step the next lesson replaces this screen, or the course's closing view appears
 * if there is none.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import type { SpecialtyCourse } from '../../../courses/specialty/course';
import { isSoundSystemKind, type SpecialtyKind, specialtyLanguage } from '../../../courses/specialty/kinds';
import type { SpecialtyLesson } from '../../../courses/specialty/lesson';
import { readSpecialtyProgress, writeSpecialtyProgress } from '../../../courses/specialty/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { CourseRunnerShell } from '../../../lessons/runner/CourseRunnerShell';
import { StepFooter } from '../../../lessons/runner/StepFooter';
import { Check, ChevronRight } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { toast } from '../../../ui/toasts';
import { useGoBack } from '../../../ui/useGoBack';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { CourseComplete } from './CourseComplete';
import { PracticeStep } from './PracticeStep';
import { SpeakStep } from './SpeakStep';
import { canGoOn, move, type SpecialtyRun, type SpecialtyStep, STEPS, startRun } from './specialtyRun';
import { TeachBody } from './TeachBody';
import { type ExamplePlayer, useExamplePlayer } from './useExamplePlayer';

/** The colours of a course about sounds, or of one about usage. */
export interface Accent {
  /**
   * For surfaces such as badges, dots and cards.
   */
  fill: string;
  /**
   * For text and icons.
   */
  ink: string;
}

export interface StepProps {
  kind: SpecialtyKind;
  lesson: SpecialtyLesson;
  accent: Accent;
  player: ExamplePlayer;
  run: SpecialtyRun;
  /**
   * Takes the whole run, not a part of it, so a step has to spread the old one to keep the other
   * fields.
   */
  onChange(run: SpecialtyRun): void;
}

/**
 * The `Record` type demands a view for each step: a step added to `STEPS` doesn't compile until it
 * has one here.
 */
const VIEWS: Record<SpecialtyStep, ComponentType<StepProps>> = {
  understand: TeachBody,
  practice: PracticeStep,
  speak: SpeakStep,
};

/** Keeps the card above the button that leads on. */
const CARD_BOTTOM = 96;

interface Props {
  lesson: SpecialtyLesson;
  course: SpecialtyCourse;
}

/** Understand, practise, speak. */
export function SpecialtyRunner({ lesson, course }: Props) {
  const { kind } = course;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const navigation = useNavigation();
  const close = useGoBack();
  const [run, setRun] = useState(startRun);
  // Read once on mount, so the badge tells whether the lesson was done before this visit. Saving
  // it now doesn't change the value.
  const [wasDone] = useState(() => readSpecialtyProgress(kind).has(lesson.id));
  const language = specialtyLanguage(kind) ?? 'kr';
  const player = useExamplePlayer(
    lesson.examples.map(({ korean }) => korean),
    language,
  );
  // The same test as in `TeachBody` chooses the headings there, so colours and wording agree.
  const accent: Accent = isSoundSystemKind(kind)
    ? { fill: colors.blue, ink: colors.blueInk }
    : { fill: colors.olive, ink: colors.oliveInk };
  // Undefined after the last lesson: in a course of 5 the last has index 4, and index 5 is empty.
  // `finish` and its label both depend on this.
  const next = course.lessons[course.lessons.findIndex(({ id }) => id === lesson.id) + 1];
  const isLast = run.step === STEPS.at(-1);

  // Stops the sound, then saves, and only goes on if saving worked. On failure the learner stays
  // on the last step with an error message and can tap again.
  const finish = () => {
    player.stop();
    if (!writeSpecialtyProgress(kind, readSpecialtyProgress(kind).add(lesson.id))) {
      toast.error(t('profile.saveFailed'));
    } else if (next) {
      toast.success(t('academy.lessonComplete'));
      // `replace` rather than a push, so going back doesn't lead through each finished lesson. The
      // new screen mounts afresh and starts with `startRun`.
      navigation.dispatch(StackActions.replace('KoreanSpecialtyLesson', { kind, lessonId: next.id }));
    } else setRun({ ...run, completed: true });
  };
  const finishLabel = next ? 'academy.specialty.finishNext' : 'academy.specialty.finishCourse';
  // Needs a capital letter, or JSX would take it for a built-in tag.
  const Step = VIEWS[run.step];

  // `move` doesn't check whether a step is finished; only `canGoOn` on the footer button holds the
  // learner back. Going back is free and keeps answers and marks. Once `completed` is set, the
  // footer has just the way out, and steps can't be reached again.
  return (
    <LookupScope
      language={language}
      lookups={lesson.lookups}
      quotesMandarin
      overlay
      overlayBottom={CARD_BOTTOM}
    >
      <CourseRunnerShell
        eyebrow={t('academy.specialty.eyebrowLesson', { kind: course.title, n: lesson.number })}
        eyebrowTint={accent.ink}
        title={lesson.title}
        stepIndex={STEPS.indexOf(run.step) + 1}
        stepCount={STEPS.length}
        isCompleted={run.completed}
        showsCompletionBadge={run.completed || wasDone}
        onClose={close}
        footer={
          run.completed ? (
            <StepFooter label={t('academy.specialty.backRoute')} canGoOn onPrimary={close} />
          ) : (
            <StepFooter
              label={t(isLast ? finishLabel : 'common.continue')}
              icon={isLast ? Check : ChevronRight}
              canGoOn={canGoOn(lesson, run, kind)}
              onPrimary={isLast ? finish : () => setRun(move(run, 1))}
              isFirst={run.step === STEPS[0]}
              onPrevious={() => setRun(move(run, -1))}
            />
          )
        }
      >
        {run.completed ? (
          <CourseComplete course={course} lesson={lesson} />
        ) : (
          <Step kind={kind} lesson={lesson} accent={accent} player={player} run={run} onChange={setRun} />
        )}
      </CourseRunnerShell>
    </LookupScope>
  );
}
