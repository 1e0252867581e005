import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useUserId } from '../../../core/queries/useUserId';
import type { ExamAttemptDraft } from '../../../core/records/exam';
import { onAppActiveChange } from '../../../platform/appState';
import { type Answers, createPaperDraft, type PaperDraft } from './paperDraft';

/** How the run stands, for the draft's record. */
export type RunState = Pick<ExamAttemptDraft, 'remainingSeconds' | 'startedAt'>;

/** The answers of a paper: those of this visit, and what an earlier one has left. Guests have no draft. */
export function useDraftAnswers(paperId: string, isKept: boolean, run: RefObject<RunState>, given: Answers) {
  const userId = useUserId();
  const [stored, setStored] = useState<Answers>({});
  const [own, setOwn] = useState(given);
  // Written to the draft when an answer changes, not when it is drawn.
  const latest = useRef(own);
  const draft = useRef<PaperDraft>(undefined);

  useEffect(() => {
    if (!isKept) return;
    const opened = createPaperDraft({
      paperId,
      userId,
      about: () => run.current,
      onRead: (known) =>
        setStored(Object.fromEntries(Object.entries(known).filter(([id]) => !(id in latest.current)))),
    });
    draft.current = opened;
    opened.open();
    if (Object.keys(latest.current).length > 0) opened.change(latest.current);
    const forgetApp = onAppActiveChange((active) => active && opened.comeBack());
    return () => {
      forgetApp();
      // It stays at hand: a paper may be accepted after its page was left, and then has no draft any more.
      opened.close();
    };
  }, [paperId, userId, isKept, run]);

  const answer = useCallback((questionId: string, text: string) => {
    latest.current = { ...latest.current, [questionId]: text };
    setOwn(latest.current);
    draft.current?.change({ [questionId]: text });
  }, []);
  return {
    answers: useMemo(() => ({ ...stored, ...own }), [stored, own]),
    stored,
    answer,
    isSaved: () => draft.current?.isSaved() ?? false,
    handedIn: (questionIds: string[]) => draft.current?.handedIn(questionIds),
  };
}
