import * as v from 'valibot';
import type { AcademyProgressEntry } from '../../../src/core/academy/progressRecord';
import type { LanguageCode } from '../../../src/core/language';
import type { Call } from '../../call';
import { save } from '../../records';
import { Refusal } from '../../refusal';
import { completionsOf } from '../../study/finishedLessons';

const MOST_CHANGES = 500;

const key = v.pipe(v.string(), v.minLength(1), v.maxLength(200));
const batch = v.pipe(
  v.array(v.object({ scope: key, itemKey: key, completed: v.boolean() })),
  v.minLength(1),
  v.maxLength(MOST_CHANGES),
);

function checkOwner({ learner, input }: Call): void {
  if (input.text('accountId') !== learner.id) throw new Refusal(403, '不能访问其他账号的数据');
}

function whole(userId: string, language: LanguageCode): { entries: AcademyProgressEntry[] } {
  const entries = completionsOf(userId, language)
    .all()
    .map(([id, { completed }]) => {
      const [scope = '', itemKey = ''] = JSON.parse(id) as string[];
      return { scope, itemKey, completed };
    });
  return { entries };
}

/** What a learner has completed under one name. */
export const completedItems = (userId: string, language: LanguageCode, scope: string): string[] =>
  whole(userId, language).entries.flatMap((entry) =>
    entry.completed && entry.scope === scope ? entry.itemKey : [],
  );

/** Keeps a batch whole or not at all: what is answered with success has been kept. */
export function sync(call: Call) {
  const { learner, input, language, now } = call;
  checkOwner(call);
  const { success, output: changes } = v.safeParse(batch, input.members.changes);
  if (!success) throw new Refusal(400, { zh: '进度格式不正确', en: 'This progress cannot be read' });
  const completions = completionsOf(learner.id, language);
  save(
    ...changes.flatMap(({ scope, itemKey, completed }) => {
      const id = JSON.stringify([scope, itemKey]);
      const before = completions.get(id);
      // When it is reported again, because an answer was lost or the learner repeated it, the first time stays.
      const at = before?.at ?? (completed ? now : undefined);
      return before?.completed === completed ? [] : [completions.put(id, { completed, at })];
    }),
  );
  return whole(learner.id, language);
}

export function read(call: Call) {
  checkOwner(call);
  return whole(call.learner.id, call.language);
}
