/*
 * Joins a study item to its word record and list number.
 */
import type { ClassroomWord } from '../../../../core/records/word';
import type { TodayStudyItem } from '../../todayItems';

export interface TodayEntry extends TodayStudyItem {
  ordinal: number;
  word: ClassroomWord;
}
