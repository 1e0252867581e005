import { expect, test } from 'vitest';
import { storage } from '../../../core/storage/storage';
import { readCourseHandwritingProgress, writeCourseHandwritingProgress } from './handwritingProgress';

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
