import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import type { CourseLesson, LessonSkin, StarterCourse } from '../../../courses/starter/courseRecords';
import { markCourseLessonDone } from '../../../courses/starter/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { toast } from '../../../ui/toasts';
import { countWritten } from '../handwriting/handwritingProgress';
import { listeningQuestions } from './lessonTexts';
import {
  type ConversationRun,
  choose,
  conversationKey,
  forgetConversation,
  freshConversation,
  hasOpenQuestion,
  moveStep,
  readConversation,
  stepsOf,
  writeConversation,
} from './steps';

export interface ConversationProps {
  lesson: CourseLesson;
  course: StarterCourse;
  track: string;
  skin: LessonSkin;
  /** Whether the lesson was done when it was opened. */
  initiallyCompleted: boolean;
}

/** A conversation lesson as the learner goes through it. */
export function useConversation({ lesson, course, track, skin, initiallyCompleted }: ConversationProps) {
  const { t } = useUiLocale();
  const { lang } = course;
  const key = conversationKey(lang, track, lesson.id);
  const [run, setRun] = useState(() => readConversation(key, lang));
  // A ref, because two taps may come before the next drawing.
  const latest = useRef(run);
  const [isCompleted, setCompleted] = useState(false);
  const [completedBefore, setCompletedBefore] = useState(initiallyCompleted);
  const [unheard, setUnheard] = useState<ReadonlySet<string>>(new Set());
  const [writtenCount, setWrittenCount] = useState(0);
  useFocusEffect(useCallback(() => setWrittenCount(countWritten(lang, lesson)), [lang, lesson]));
  const questions = useMemo(() => listeningQuestions(lesson, track, skin), [lesson, track, skin]);

  function change(now: ConversationRun): void {
    latest.current = now;
    writeConversation(key, now);
    setRun(now);
  }

  const steps = stepsOf(lang);
  const isWaiting = hasOpenQuestion(run, questions, unheard);

  function finish(): void {
    if (!markCourseLessonDone(lang, track, lesson.id).has(lesson.id)) {
      toast.error(t('profile.saveFailed'));
      return;
    }
    forgetConversation(key);
    setCompletedBefore(true);
    setCompleted(true);
  }

  return {
    run,
    steps,
    place: steps.indexOf(run.step),
    questions,
    writtenCount,
    isWaiting,
    isCompleted,
    completedBefore,
    unheard,
    reveal: () => change({ ...latest.current, sceneRevealed: true }),
    choose: (id: string, option: number) => change(choose(latest.current, id, option)),
    /** A question whose sentence cannot be played is not asked, unless it was already answered. */
    setHeard(id: string, isHeard: boolean) {
      if (id in latest.current.listenSelections) return;
      setUnheard((ids) => new Set(isHeard ? [...ids].filter((other) => other !== id) : [...ids, id]));
    },
    back: () => change(moveStep(latest.current, lang, -1)),
    advance() {
      if (isWaiting) return;
      if (run.step === steps.at(-1)) finish();
      else change(moveStep(latest.current, lang, 1));
    },
    restart() {
      setCompleted(false);
      change(freshConversation);
    },
  };
}

export type Conversation = ReturnType<typeof useConversation>;
