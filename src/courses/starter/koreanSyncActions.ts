import * as v from 'valibot';
import type { KoreanGrammarLessonRef } from '../grammar/koreanRoute';

const text = v.pipe(v.string(), v.nonEmpty());

const syncAction = v.variant('kind', [
  v.object({ kind: v.literal('starter'), itemKey: text }),
  v.object({ kind: v.literal('review'), itemKey: text, languageCode: text }),
  v.object({ kind: v.literal('chapter'), chapterId: text, languageCode: text }),
]);

/** What a finished Korean lesson still owes the server. */
export type KoreanSyncAction = v.InferOutput<typeof syncAction>;

/** Two actions with one name are one action. */
export const syncActionId = (action: KoreanSyncAction): string =>
  `${action.kind}:${action.kind === 'chapter' ? action.chapterId : action.itemKey}`;

export const starterAction = (itemKey: string): KoreanSyncAction => ({ kind: 'starter', itemKey });

export const grammarCompletionKey = ({ id }: KoreanGrammarLessonRef): string => `core:lesson:${id}`;

export const grammarSyncActions = (lesson: KoreanGrammarLessonRef): KoreanSyncAction[] => [
  starterAction(grammarCompletionKey(lesson)),
  { kind: 'review', itemKey: `gpoint:${lesson.pointId}`, languageCode: 'kr' },
  { kind: 'chapter', chapterId: lesson.sourceChapterId, languageCode: 'kr' },
];

/** A queue with more actions, in the order in which it is worked off: chapters, reviews, then lessons. */
export function merged(
  queue: readonly KoreanSyncAction[],
  more: readonly KoreanSyncAction[],
): KoreanSyncAction[] {
  const byId = new Map([...queue, ...more].map((action) => [syncActionId(action), action]));
  return [...byId].sort(([a], [b]) => a.localeCompare(b)).map(([, action]) => action);
}

/** Whatever in a stored queue is no action is left out: it would hold up the others for ever. */
export const readQueue = (stored: unknown): KoreanSyncAction[] =>
  Array.isArray(stored)
    ? stored.flatMap((entry) => {
        const { success, output } = v.safeParse(syncAction, entry);
        return success ? output : [];
      })
    : [];
