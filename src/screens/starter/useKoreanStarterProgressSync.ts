import { useEffect } from 'react';
import { academyProgress } from '../../core/academyProgress';
import { useLearningLanguage } from '../../core/learningLanguage';
import { syncKoreanProgress } from '../../courses/starter/koreanProgress';

/**
 * When a page of the course opens, it learns what was finished on other devices, and they learn of this one:
 * in every language, although only Korean has a way of its own.
 */
export function useKoreanStarterProgressSync(): void {
  const language = useLearningLanguage();
  const { identity } = academyProgress;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other marks
  useEffect(() => {
    if (language === 'kr') void syncKoreanProgress();
    else void academyProgress.sync(language);
  }, [language, identity]);
}
