import { useMemo } from 'react';
import { useAcademyProgressRevision } from '../../core/academyProgress';
import { useLearningLanguage } from '../../core/learningLanguage';
import { getStarterContent } from '../../courses/starter/letters/letterContent';
import type { StarterContent } from '../../courses/starter/letters/letterRecords';
import { readDoneLessons, readDoneStage } from '../../courses/starter/progress';
import { useUiLocale } from '../../i18n/uiLocale';

/** The letters of the edition in the interface language; null where none are taught. */
export function useStarterContent(): StarterContent | null {
  const { locale } = useUiLocale();
  return getStarterContent(useLearningLanguage(), locale);
}

/** The finished letter lessons, or with a stage what was marked as mastered in it. */
export function useStarterDone(stage?: 'rule' | 'vocab' | 'grammar'): ReadonlySet<string> {
  const language = useLearningLanguage();
  const revision = useAcademyProgressRevision();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each revision may hold other marks
  return useMemo(
    () => (stage ? readDoneStage(language, stage) : readDoneLessons(language)),
    [language, stage, revision],
  );
}
