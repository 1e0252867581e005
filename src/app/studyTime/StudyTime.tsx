import { useEffect, useState } from 'react';
import { create } from 'zustand';
import { getLearningLanguage } from '../../core/learningLanguage';
import { isAppActive, onAppActiveChange } from '../../platform/appState';
import { runStudyTime } from './studyTimeRun';

/** What is studied on the screen in front. */
export const useStudyModule = create<{ module: string | null }>(() => ({ module: null }));

/**
 * Runs a study-time session while a signed-in learner has a study screen in front. It shows nothing: another screen in
 * front does not draw all others anew.
 */
export function StudyTime({ userId }: { userId: string }) {
  const { module } = useStudyModule();
  const [active, setActive] = useState(isAppActive);
  useEffect(() => onAppActiveChange(setActive), []);
  useEffect(() => {
    if (active && userId && module) return runStudyTime(userId, module, getLearningLanguage());
  }, [active, userId, module]);
  return null;
}
