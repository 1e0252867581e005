import { useState } from 'react';
import type { RequestedSheet } from './controller/session';

interface OpenSheets {
  practice: boolean;
  /** The way to the wrong answers stands at the top of the practice sheet. */
  wrongBookGuide: boolean;
  today: boolean;
  settings: boolean;
  plan: boolean;
  books: boolean;
  /** The book sheet shows what is practised of the wrong answers. */
  wrongConfig: boolean;
}

const CLOSED: OpenSheets = {
  practice: false,
  wrongBookGuide: false,
  today: false,
  settings: false,
  plan: false,
  books: false,
  wrongConfig: false,
};

const REQUESTED: Record<RequestedSheet, Partial<OpenSheets>> = {
  plan: { plan: true },
  books: { books: true },
  wrongPracticeSettings: { books: true, wrongConfig: true },
  wrongBookGuide: { practice: true, wrongBookGuide: true },
};

/** Which sheets lie over the study page, and the functions that open and close them: always the same ones. */
export function useStudySheets() {
  const [sheets, setSheets] = useState(CLOSED);
  const [doors] = useState(() => {
    const change = (changes: Partial<OpenSheets>) => setSheets((now) => ({ ...now, ...changes }));
    return {
      openRequested: (sheet: RequestedSheet) => change(REQUESTED[sheet]),
      openPractice: () => change({ practice: true }),
      closePractice: () => change({ practice: false, wrongBookGuide: false }),
      openToday: () => change({ today: true }),
      closeToday: () => change({ today: false }),
      openSettings: () => change({ settings: true }),
      closeSettings: () => change({ settings: false }),
      openPlan: () => change({ plan: true }),
      closePlan: () => change({ plan: false }),
      openBooks: () => change({ books: true }),
      closeBooks: () => change({ books: false, wrongConfig: false }),
    };
  });
  // Sheets are built only after a first opening, and then kept for their closing movement.
  const [hadSheet, setHadSheet] = useState(false);
  if (!hadSheet && sheets !== CLOSED) setHadSheet(true);
  return { sheets, hadSheet, doors };
}

export type StudyDoors = ReturnType<typeof useStudySheets>['doors'];
export type StudySheetsState = Pick<ReturnType<typeof useStudySheets>, 'sheets' | 'doors'>;
