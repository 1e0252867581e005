import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { ExamAttemptDraft } from '../../../core/records/exam';
import { forgetGuestPaper, guestAnswers } from './guestPaper';
import { type Answers, createPaperDraft, type PaperDraft } from './paperDraft';

/** How the run stands, for the draft's record. */
export type RunState = Pick<ExamAttemptDraft, 'remainingSeconds' | 'startedAt'>;

/** The answers of a paper: those of this visit, and what an earlier one has left. Guests have no draft. */
export function useDraftAnswers(paperId: string, isKept: boolean, run: RefObject<RunState>) {
  const [stored, setStored] = useState<Answers>({});
  // Who was a guest until they wanted to hand in goes on with what they had answered.
  const [own, setOwn] = useState<Answers>(() => (isKept ? guestAnswers(paperId) : {}));
  // Written to the draft when an answer changes, not when it is drawn.
  const latest = useRef(own);
  const draft = useRef<PaperDraft>(undefined);

  useEffect(() => {
    if (!isKept) return;
    forgetGuestPaper();
    const opened = createPaperDraft({ paperId, about: () => run.current, onRead: setStored });
    draft.current = opened;
    opened.open();
    if (Object.keys(latest.current).length > 0) opened.change(latest.current);
    return () => {
      opened.close();
      draft.current = undefined;
    };
  }, [paperId, isKept, run]);

  const answer = useCallback((questionId: string, text: string) => {
    latest.current = { ...latest.current, [questionId]: text };
    setOwn(latest.current);
    draft.current?.change(latest.current);
  }, []);
  return {
    answers: useMemo(() => ({ ...stored, ...own }), [stored, own]),
    stored,
    answer,
    isSaved: () => draft.current?.isSaved() ?? false,
    handedIn: (questionIds: string[]) => draft.current?.handedIn(questionIds),
  };
}
