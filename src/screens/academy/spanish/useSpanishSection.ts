/*
 * Gathers what the Spanish screens need of a section. Lessons are first joined with the completed
 * ids, then narrowed to the chosen level, and `placeIn` sees only what is left, so `next` and
 * `review` stay within that level. The level is state of the calling component, so screens that
 * should agree on it must share one result.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { academyProgress, useAcademyProgressRevision } from '../../../core/academyProgress';
import { academyProgressScope, multilingualLessons } from '../../../courses/academyLessons';
import type { AcademyPaneKey } from '../../../courses/academyPanes';
import { turnedContent } from '../../../i18n/turnedContent';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ALL_LEVELS, levelsOf, placeIn } from './chapters';
import { useSpanishTexts } from './useSpanishTexts';

/** The ids of all completed lessons of a section. Each scenario theme keeps its own. */
function useDone(section: string): ReadonlySet<string> {
  // The marks are read from `academyProgress` and are not React state; the revision is what makes
  // the memo read them again.
  const revision = useAcademyProgressRevision();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new revision has other marks
  return useMemo(() => {
    // Lessons can share a scope, and the set has each scope read just once.
    const scopes = new Set(multilingualLessons('es', section).map(academyProgressScope));
    return new Set([...scopes].flatMap((scope) => [...academyProgress.read('es', scope)]));
  }, [section, revision]);
}

/** The lessons of a section with the learner's marks, the chosen level, and where to go on. */
export function useSpanishSection(section: AcademyPaneKey) {
  const { locale, t } = useUiLocale();
  const { navigate } = useNavigation();
  const { labels, titles, scenarioThemes } = useSpanishTexts();
  const [level, setLevel] = useState(ALL_LEVELS);
  const done = useDone(section);
  // The memo keeps the row objects the same between renders. `number` is the place in the whole
  // section and does not change with the level.
  const lessons = useMemo(
    () =>
      multilingualLessons('es', section).map((lesson, i) => ({
        ...turnedContent(lesson, locale),
        level: lesson.level ?? '',
        number: i + 1,
        done: done.has(lesson.id),
        minutesLabel: t('academy.estimatedMinutes', { n: lesson.minutes }),
      })),
    [section, locale, t, done],
  );
  const shown = level === ALL_LEVELS ? lessons : lessons.filter((lesson) => lesson.level === level);
  return {
    section,
    title: titles[section as keyof typeof titles],
    labels,
    scenarioThemes,
    lessons,
    /** Those of the chosen level. */
    shown,
    ...placeIn(shown),
    level,
    levels: levelsOf(lessons),
    levelLabel: level === ALL_LEVELS ? labels.all : level,
    setLevel,
    // Does nothing without an id, so callers can pass `next?.id` even when no lesson is shown.
    open: (lessonId: string | undefined, step = 0) => {
      if (lessonId) navigate('SpanishAcademyLesson', { section, lessonId, step });
    },
  };
}

export type SpanishSection = ReturnType<typeof useSpanishSection>;
export type SpanishLessonRow = SpanishSection['lessons'][number];
