import { useEffect, useState } from 'react';
import { academyProgress, useAcademyProgressRevision } from '../../core/academyProgress';
import { syncKoreanProgress } from '../../courses/starter/koreanProgress';
import { progressLanguage } from '../../courses/starter/progressLanguage';

/**
 * Exchanges finished lessons with other devices when a page of the course opens. Works for every language, although
 * Korean does it in its own way. The number that it answers changes whenever there may be other marks to show.
 */
export function useKoreanStarterProgressSync(languageCode: string): number {
  const language = progressLanguage(languageCode);
  const revision = useAcademyProgressRevision();
  const [settled, setSettled] = useState(0);
  const { identity } = academyProgress;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other marks
  useEffect(() => {
    if (identity === null) return;
    let isLatest = true;
    const settle = () => {
      if (isLatest) setSettled((count) => count + 1);
    };
    void (language === 'kr' ? syncKoreanProgress() : academyProgress.sync(language)).then(settle, settle);
    return () => {
      isLatest = false;
    };
  }, [language, identity]);
  return settled + revision;
}
