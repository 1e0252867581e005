import { expect, test } from 'vitest';
import { storage } from '../../../core/storage/storage';
import type { CourseStudyItem } from '../../../courses/starter/courseRecords';
import {
  courseHandwritingItems,
  readCourseHandwritingProgress,
  writeCourseHandwritingProgress,
} from './handwritingProgress';

test.each(['null', '5', '{bad', '{"completedItemIDs":5}'])('%s reads as nothing written yet', (text) => {
  storage.setItem('native-course-handwriting-kr-kr_s1_l03', text);
  expect(readCourseHandwritingProgress('kr', 'kr_s1_l03')).toEqual({
    lessonID: 'kr_s1_l03',
    completedItemIDs: [],
    updatedAt: '',
  });
});

test('each item is marked once, in the order in which it was written', () => {
  writeCourseHandwritingProgress('kr', 'kr_s1_l04', ['kr_s1_l04:2', 'kr_s1_l04:0', 'kr_s1_l04:2']);
  expect(readCourseHandwritingProgress('kr', 'kr_s1_l04').completedItemIDs).toEqual([
    'kr_s1_l04:2',
    'kr_s1_l04:0',
  ]);
});

test('what has nothing to write is left out, and numbers nothing', () => {
  const studyItems = ['가', ' ', '나'].map((front) => ({ front }) as CourseStudyItem);
  const items = courseHandwritingItems({ id: 'kr_s1_l03', studyItems });
  expect(items.map(({ id, front }) => [id, front])).toEqual([
    ['kr_s1_l03:0', '가'],
    ['kr_s1_l03:1', '나'],
  ]);
});
