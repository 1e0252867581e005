import { useEffect } from 'react';
import { academyProgress } from '../../core/academyProgress';
import { useLearningLanguage } from '../../core/learningLanguage';
import { syncKoreanProgress } from '../../courses/starter/koreanProgress';

/**
 * Exchanges finished lessons with other devices when a page of the course opens. Works for every language, although
 * Korean does it in its own way.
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
