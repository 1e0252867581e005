import { beforeEach, expect, test } from 'vitest';
import { mmkv, storage } from '../../core/storage/storage';
import {
  changedLearningWordOrder,
  getDictationAutoPlayAudio,
  getRevealAutoPlayAudio,
  getShowDetailByDefault,
  markStudyMasteryChanged,
  setRevealAutoPlayAudio,
  studyMasteredWordIDs,
  studyMasteryRevision,
} from './studyPreferences';

beforeEach(() => storage.clear());

test('a run finds out which words have become known since it last looked', () => {
  markStudyMasteryChanged('7', 'a', true);
  markStudyMasteryChanged('7', 'b', true);
  const seen = studyMasteryRevision('7');
  markStudyMasteryChanged('7', 'b', false);
  markStudyMasteryChanged('7', 'c', true);
  markStudyMasteryChanged('7');
  expect([seen, studyMasteryRevision('7')]).toEqual([2, 5]);
  expect(studyMasteredWordIDs('7', seen)).toEqual(['c']);
  expect(studyMasteredWordIDs('7')).toEqual(['a', 'c']);
  expect([studyMasteryRevision(undefined), studyMasteredWordIDs(undefined)]).toEqual([0, []]);
});

test('preferences are kept for each learner and survive an unknown value', () => {
  const all = () => [getDictationAutoPlayAudio, getRevealAutoPlayAudio, getShowDetailByDefault];
  expect(all().map((read) => read(''))).toEqual([false, true, true]);
  setRevealAutoPlayAudio('', false);
  expect(mmkv.getAllKeys()).toEqual(['study-reveal-auto-play-korean-guest']);
  expect([getRevealAutoPlayAudio(undefined), getRevealAutoPlayAudio('7')]).toEqual([false, true]);
  for (const name of ['dictation-auto-play', 'reveal-auto-play', 'show-detail-by-default']) {
    storage.setItem(`study-${name}-korean-7`, 'yes');
  }
  expect(all().map((read) => read('7'))).toEqual([false, true, false]);
});

test.each([
  ['desc', 'asc', 'desc'],
  ['asc', 'asc', undefined],
  ['smart', 'asc', undefined],
])('order %s after %s', (selected, loaded, sent) => {
  expect(changedLearningWordOrder(selected, loaded)).toBe(sent);
});
