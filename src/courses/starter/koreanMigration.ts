import type { KoreanSyncAction } from '../../core/outbox/finishedKoreanLessons';
import { getKoreanGrammarLessonForPoint } from '../grammar/koreanRoute';
import { grammarSyncActions, starterAction } from './koreanSyncActions';
import { stagesOf } from './oldRecords';
import { lessonProgressKey } from './tracks';

/** The number that each lesson of a stage has now, by the one that it had before. */
const RENUMBERED: Record<string, (number | null)[]> = {
  0: [1, 2, 3, 4, 6, 7, 8, 9, 11],
  1: [1, 2, 3, 4, 5, 7, 9, 10, 11, 13, 14, 8, 15, 17, null, 19, 21, 22, 23],
  2: [1, 2, 3, 5, 6, 7, 8, 9, 10, null, 13, 14, 15, 16, 17, 18, 19, 20, 21],
};

const TRACKS = ['shared', 'core', 'listening', 'topik1', 'kpop', 'travel'];

/** The id that the lesson has now. */
function mapLegacyLessonId(oldId: string): string | null {
  const [, stage = '', number = ''] = /^kr_s([0-2])_l(\d\d)$/.exec(oldId) ?? [];
  const now = RENUMBERED[stage]?.[Number(number) - 1];
  if (!now) return null;
  return `kr_s${stage}_l${String(now).padStart(2, '0')}`;
}

interface Older {
  stageStore: unknown;
  grammarPointIds: readonly string[];
  existingCompletionKeys?: readonly string[];
}

/** What an earlier version has recorded, under the names of this one. */
export function migrateLegacyKoreanProgress(older: Older): {
  completionKeys: string[];
  actions: KoreanSyncAction[];
} {
  const stages = new Map(stagesOf(older.stageStore));
  const lessons = TRACKS.flatMap((track) => stages.get(`course:${track}`) ?? []);
  const ofLessons = lessons
    .flatMap((id) => mapLegacyLessonId(id) ?? [])
    .map((id) => starterAction(lessonProgressKey(id.startsWith('kr_s0') ? 'shared' : 'core', id)));
  const ofPoints = older.grammarPointIds.flatMap((id) => {
    const lesson = getKoreanGrammarLessonForPoint(id);
    return lesson ? grammarSyncActions(lesson) : [];
  });
  const actions = [...ofLessons, ...ofPoints];
  const done = actions.flatMap((action) => (action.kind === 'starter' ? action.itemKey : []));
  return {
    completionKeys: [...new Set([...(older.existingCompletionKeys ?? []), ...done])].sort(),
    actions,
  };
}
