import { useEffect, useState } from 'react';
import { getLearningLanguage } from '../../core/learningLanguage';
import { isAppActive, onAppActiveChange } from '../../platform/appState';
import { runStudyTime } from './studyTimeRun';

/** Runs a study-time session while a signed-in learner has a study screen in front. */
export function useStudyTime(userId: string, module: string | null): void {
  const [active, setActive] = useState(isAppActive);
  useEffect(() => onAppActiveChange(setActive), []);
  useEffect(() => {
    if (active && userId && module) return runStudyTime(userId, module, getLearningLanguage());
  }, [active, userId, module]);
}
