import * as v from 'valibot';
import type { ExamAttemptDraft, ExamRunEnd } from '../../../src/core/records/exam';
import type { Call } from '../../call';
import { collection, save } from '../../records';
import { Refusal } from '../../refusal';
import { attemptsOf } from '../../study/examAttempts';
import { LONGEST_ANSWER } from './answersIn';

const text = v.pipe(v.string(), v.maxLength(200));
const MOST_ANSWERS = 500;

const draft = v.object({
  targetType: text,
  targetId: text,
  mode: text,
  runId: v.optional(text),
  answers: v.pipe(
    v.array(v.object({ questionId: text, selectedAnswer: v.pipe(v.string(), v.maxLength(LONGEST_ANSWER)) })),
    v.maxLength(MOST_ANSWERS),
  ),
  questionIndex: v.optional(v.number(), 0),
  remainingSeconds: v.optional(v.nullable(v.number()), null),
  startedAt: text,
});

const draftsOf = ({ learner }: Call) => collection<ExamAttemptDraft>(`exam-drafts/${learner.id}`);

const placeOf = (targetType: string, targetId: string, mode: string) =>
  JSON.stringify([targetType, targetId, mode]);
const placeIn = ({ input }: Call) =>
  placeOf(input.text('targetType'), input.text('targetId'), input.maybeText('mode') ?? 'practice');

/** An attempt has the name of its run. Undefined as long as that was not handed in. */
const endOf = ({ learner }: Call, runId = ''): ExamRunEnd | undefined =>
  attemptsOf(learner.id).get(runId) && { attemptId: runId };

/** Null where nothing waits to be finished. */
export function read(call: Call): ExamAttemptDraft | ExamRunEnd | null {
  const kept = draftsOf(call).get(placeIn(call));
  const isOpen = kept && !endOf(call, kept.runId);
  return endOf(call, call.input.maybeText('runId')) ?? (isOpen ? kept : null);
}

export function write(call: Call): ExamRunEnd | undefined {
  const { success, output } = v.safeParse(draft, { mode: 'practice', ...call.input.members });
  if (!success) throw new Refusal(400, { zh: '草稿没有保存', en: 'This draft wasn’t saved' });
  const end = endOf(call, output.runId);
  // Another tab, or a slow request that arrives after the hand-in, must not reopen the run.
  if (!end) save(draftsOf(call).put(placeOf(output.targetType, output.targetId, output.mode), output));
  return end;
}

export function remove(call: Call): void {
  const drafts = draftsOf(call);
  if (drafts.get(placeIn(call))) save(drafts.drop(placeIn(call)));
}
