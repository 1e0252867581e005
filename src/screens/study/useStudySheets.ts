import { useCallback, useState } from 'react';
import type { RequestedSheet } from './controller/session';

export interface OpenSheets {
  practice: boolean;
  /** The way to the wrong answers is shown at the top of the practice sheet. */
  wrongBookGuide: boolean;
  today: boolean;
  settings: boolean;
}

const CLOSED: OpenSheets = { practice: false, wrongBookGuide: false, today: false, settings: false };

/** Which sheets lie over the study page. */
export function useStudySheets() {
  const [sheets, setSheets] = useState(CLOSED);
  const change = useCallback(
    (changes: Partial<OpenSheets>) => setSheets((now) => ({ ...now, ...changes })),
    [],
  );
  const openPractice = useCallback(() => change({ practice: true }), [change]);
  /** What another screen asks for. */
  const openRequested = useCallback(
    (sheet: RequestedSheet) => {
      if (sheet === 'wrongBookGuide') change({ practice: true, wrongBookGuide: true });
    },
    [change],
  );
  return { sheets, change, openPractice, openRequested };
}
