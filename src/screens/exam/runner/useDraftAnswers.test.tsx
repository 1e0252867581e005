import { renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { examApi } from '../../../core/endpoints/examApi';
import type { ExamAttemptDraft } from '../../../core/records/exam';
import { useDraftAnswers } from './useDraftAnswers';

test('a paper that is accepted after its page was left has no draft any more', async () => {
  const draft = { answers: [{ questionId: 'q1', selectedAnswer: 'A' }] } as ExamAttemptDraft;
  vi.spyOn(examApi, 'getAttemptDraft').mockResolvedValue({ code: 200, data: draft, message: '' });
  const remove = vi.spyOn(examApi, 'deleteAttemptDraft');
  remove.mockResolvedValue({ code: 200, data: null, message: '' });
  const run = { current: { remainingSeconds: null, startedAt: '' } };
  const { result, unmount } = renderHook(() => useDraftAnswers('p1', true, run, {}));
  await waitFor(() => expect(result.current.answers).toEqual({ q1: 'A' }));
  unmount();
  result.current.handedIn(['q1']);
  await waitFor(() => expect(remove).toHaveBeenCalledOnce());
});
