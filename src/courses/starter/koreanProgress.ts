import { academyProgress, academyScopedStorage } from '../../core/academyProgress';
import {
  finishedKoreanLessons,
  KOREAN_PROGRESS_QUEUE_KEY,
  type KoreanSyncAction,
} from '../../core/outbox/finishedKoreanLessons';
import { getKoreanGrammarBlocks, getKoreanGrammarLessonForPoint } from '../grammar/koreanRoute';
import { isGrammarOutlineLoaded } from '../grammarPoints';
import { migrateLegacyKoreanProgress } from './koreanMigration';
import { grammarCompletionKey, grammarSyncActions, starterAction } from './koreanSyncActions';
import { parsed, textsOf } from './oldRecords';
import { lessonProgressKey } from './tracks';

const KOREAN_PROGRESS_KEY = 'norvastarter-kr-progress-v2';
const KOREAN_PROGRESS_MIGRATION_KEY = 'norvastarter-kr-migration-v1';

const stored = (key: string) => parsed(academyScopedStorage.getItem(key));
const store = (key: string, value: unknown) => academyScopedStorage.setItem(key, JSON.stringify(value));

/** Brings in, once for each learner, what an earlier version has recorded. */
export function ensureKoreanProgressMigrated(): void {
  // Waits for the lessons: without them the old marks of grammar points would be lost.
  if (!isGrammarOutlineLoaded('kr') || academyScopedStorage.getItem(KOREAN_PROGRESS_MIGRATION_KEY) === '1')
    return;
  const { completionKeys, actions } = migrateLegacyKoreanProgress({
    stageStore: stored('norvastarter-kr-stage-progress'),
    grammarPointIds: textsOf(stored('norvagrammar-kr-done')),
    existingCompletionKeys: textsOf(stored(KOREAN_PROGRESS_KEY)),
  });
  store(KOREAN_PROGRESS_KEY, completionKeys);
  // Records of the first version had no owner; they belong to this account now.
  const waiting = academyScopedStorage.getItem(KOREAN_PROGRESS_QUEUE_KEY);
  if (waiting) academyScopedStorage.setItem(KOREAN_PROGRESS_QUEUE_KEY, waiting);
  enqueueKoreanProgressSync(actions);
  const done = academyProgress.read('kr', 'starter');
  const isKept = academyProgress.replace('kr', 'starter', new Set([...done, ...completionKeys]));
  // Last, so that an interrupted migration runs again.
  if (isKept) academyScopedStorage.setItem(KOREAN_PROGRESS_MIGRATION_KEY, '1');
}

/** Everything that is done in the Korean starter course: letters, words and rules stand there too. */
export function readKoreanCompletionKeys(): Set<string> {
  ensureKoreanProgressMigrated();
  return academyProgress.read('kr', 'starter', KOREAN_PROGRESS_KEY, () =>
    textsOf(stored(KOREAN_PROGRESS_KEY)),
  );
}

/** What the server has not heard of yet. @public */
export function readKoreanProgressQueue(): KoreanSyncAction[] {
  ensureKoreanProgressMigrated();
  return finishedKoreanLessons.waiting();
}

/** Keeps what the server is to hear of; what it owes already counts once. */
export const enqueueKoreanProgressSync = (actions: readonly KoreanSyncAction[]): void =>
  void finishedKoreanLessons.add(actions);

/** Sends what is waiting; whoever asks meanwhile waits for the same run. */
export const retryKoreanProgressSync = (): Promise<void> => finishedKoreanLessons.send();

function complete(key: string, actions: readonly KoreanSyncAction[]): Set<string> {
  // Adds one item. Replacing the whole scope would delete what was marked meanwhile.
  readKoreanCompletionKeys();
  if (academyProgress.set('kr', 'starter', key)) {
    enqueueKoreanProgressSync(actions);
    void retryKoreanProgressSync();
  }
  return readKoreanCompletionKeys();
}

/** Adds lessons that the server knows as finished; its other keys are no lessons. @public */
export function mergeKoreanServerCompletionKeys(keys: readonly string[]): Set<string> {
  const lessons = keys.filter((key) => /^(shared|core):lesson:[a-z0-9_-]+$/i.test(key));
  academyProgress.replace('kr', 'starter', new Set([...readKoreanCompletionKeys(), ...lessons]));
  return readKoreanCompletionKeys();
}

/** Marks a lesson and tells the server; answers all that is done. Letters are common to every goal. */
export function completeKoreanCourseLesson(lessonId: string, shared: boolean): Set<string> {
  const key = lessonProgressKey(shared ? 'shared' : 'core', lessonId);
  return complete(key, [starterAction(key)]);
}

/** Marks a grammar point, and its lesson in the route. */
export function completeKoreanGrammarPoint(pointId: string): Set<string> {
  academyProgress.set('kr', 'grammar-points', pointId);
  const lesson = getKoreanGrammarLessonForPoint(pointId);
  if (!lesson) return readKoreanCompletionKeys();
  return complete(grammarCompletionKey(lesson), grammarSyncActions(lesson));
}

/** The points that were marked themselves, and those whose lesson was finished in the route. */
export function readCompletedKoreanGrammarPoints(): Set<string> {
  const lessons = new Set([...readKoreanCompletionKeys()].map((key) => key.replace(/^.*?lesson:/, '')));
  const points = getKoreanGrammarBlocks().flatMap(({ pointIDs }) => pointIDs);
  const ofLessons = points.filter((id) => lessons.has(getKoreanGrammarLessonForPoint(id)?.id ?? ''));
  return new Set([...academyProgress.read('kr', 'grammar-points'), ...ofLessons]);
}

/** Sends what is owed and fetches what other devices have done. */
export async function syncKoreanProgress(): Promise<void> {
  ensureKoreanProgressMigrated();
  await academyProgress.sync('kr');
  await retryKoreanProgressSync();
}
