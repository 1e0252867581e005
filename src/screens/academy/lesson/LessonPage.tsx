/*
 * Loads a lesson and its outline entry, holds the learner's run through it, and hands both to a
 * render function along with callbacks. The run sits in state beside the query, not in it, so
 * fetching the texts in another interface language leaves step and answers alone. Completion goes
 * to the progress store first and reaches the run when the store has kept it.
 */
import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { academyProgress, useAcademyProgressRevision } from '../../../core/academyProgress';
import { builtInContent } from '../../../core/queries/freshness';
import {
  type AcademyLesson,
  type AcademyLessonRef,
  academyProgressScope,
  findAcademyLesson,
  loadAcademyCourse,
  loadAcademyLesson,
} from '../../../courses/academyLessons';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ContentLocaleContext } from '../../../ui/AcademyText';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { toast } from '../../../ui/toasts';
import { useGoBack } from '../../../ui/useGoBack';
import { useAcademySync } from '../useAcademySync';
import { type LessonRun, startAt } from './lessonRun';

export interface OpenLesson {
  lesson: AcademyLesson;
  /** The lesson's entry in the outline. */
  about: AcademyLessonRef;
  run: LessonRun;
  onChange(run: LessonRun): void;
  onComplete(): void;
  onClose(): void;
}

interface Props {
  language: string;
  lessonId: string;
  step?: number;
  /** Shown when the lesson does not exist. */
  missing: ReactNode;
  children(open: OpenLesson): ReactNode;
}

/** Fetches one lesson. Its answers live as long as this page, through every change of the interface language. */
export function LessonPage({ language, lessonId, step, missing, children }: Props) {
  const { locale, t } = useUiLocale();
  const { top } = useSafeAreaInsets();
  const onClose = useGoBack();
  // The initialiser runs on the first render, so a later change of `step` does not move the
  // learner.
  const [run, onChange] = useState(() => startAt(step));
  useAcademyProgressRevision();
  const { identity } = academyProgress;
  useAcademySync(language);
  const [learner, setLearner] = useState(identity);
  // Another learner must not inherit these answers or ticks, so they are emptied during render,
  // before anything is shown. Storing the new identity makes the test false on the next pass,
  // which ends the loop. Step, open model answer and completion carry over.
  if (learner !== identity) {
    setLearner(identity);
    onChange({ ...run, answers: {}, ticked: [] });
  }
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['academy-lesson', language, lessonId, locale],
    queryFn: async () => {
      await loadAcademyCourse(language);
      const about = findAcademyLesson(language, lessonId);
      // Null marks a lesson that does not exist and leads to `missing`. Undefined is left to mean
      // that nothing has arrived, and the query library does not accept it as a result.
      return about ? { lesson: await loadAcademyLesson(language, lessonId, locale), about } : null;
    },
    // While another language is loading, the lesson stays in the former one.
    placeholderData: (former) => former,
    ...builtInContent,
  });

  if (data) {
    const onComplete = () => {
      const isKept = academyProgress.set(language, academyProgressScope(data.about), lessonId);
      // When saving fails the run stays uncompleted, so the same button can be pressed to try
      // again.
      if (isKept) onChange({ ...run, completed: true });
      else toast.error(t('profile.saveFailed'));
    };
    return (
      <ContentLocaleContext value={data.lesson.contentLocale}>
        {children({ ...data, run, onChange, onComplete, onClose })}
      </ContentLocaleContext>
    );
  }
  // A retry after an error shows the loading sign again, since the error needs `isFetching` to be
  // false.
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <AcademySubpageHeader />
      {data === null ? (
        missing
      ) : (
        <View style={{ flex: 1, justifyContent: 'center', padding: 16 }}>
          {isError && !isFetching ? <ErrorState onRetry={() => void refetch()} /> : <Loading />}
        </View>
      )}
    </View>
  );
}
