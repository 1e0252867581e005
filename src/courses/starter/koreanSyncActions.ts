import type { KoreanSyncAction } from '../../core/outbox/finishedKoreanLessons';
import type { KoreanGrammarLessonRef } from '../grammar/koreanRoute';
import { lessonProgressKey } from './tracks';

export const starterAction = (itemKey: string): KoreanSyncAction => ({ kind: 'starter', itemKey });

export const grammarCompletionKey = ({ id }: KoreanGrammarLessonRef): string => lessonProgressKey('core', id);

export const grammarSyncActions = (lesson: KoreanGrammarLessonRef): KoreanSyncAction[] => [
  starterAction(grammarCompletionKey(lesson)),
  { kind: 'review', itemKey: `gpoint:${lesson.pointId}`, languageCode: 'kr' },
  { kind: 'chapter', chapterId: lesson.sourceChapterId, languageCode: 'kr' },
];
