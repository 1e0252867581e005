import { useEffect } from 'react';
import { academyProgress } from '../../core/academyProgress';

/** Fetches what other devices have completed, when a page of the Academy opens and when the account changes. */
export function useAcademySync(language: string): void {
  const { identity } = academyProgress;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other marks
  useEffect(() => void academyProgress.sync(language), [identity, language]);
}
