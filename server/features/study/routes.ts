import type { Routes } from '../../router';
import * as plan from './plan';
import * as practiceSource from './practiceSource';
import * as ratings from './ratings';
import * as settings from './settings';
import * as streak from './streak';
import * as studyTime from './studyTime';
import * as words from './words';

export const routes: Routes = {
  'GET /api/user/streak': streak.read,
  'POST /api/user/streak/record': streak.checkIn,
  'POST /api/me/study-session/start': studyTime.start,
  'POST /api/me/study-session/heartbeat': studyTime.heartbeat,
  'POST /api/me/study-session/end': studyTime.end,
  'GET /api/me/study-session/total': studyTime.total,
  'GET /api/user/word-practice-source': practiceSource.read,
  'PUT /api/user/word-practice-source': practiceSource.write,
  'POST /api/words/settings/get': settings.read,
  'PUT /api/words/settings': settings.write,
  'POST /api/words/vocabulary/learning-plan': plan.overview,
  'POST /api/words/vocabulary/learning-plan/daily-words': plan.dailyWords,
  'POST /api/words/vocabulary/learning-plan/batch-words': plan.batchWords,
  'POST /api/words/vocabulary/learning-plan/next-batch': plan.nextBatch,
  'POST /api/words/vocabulary/learning/mixed': plan.mixed,
  'POST /api/words/daily-session/words-by-ids': words.byIds,
  'POST /api/classroom/rate-word': ratings.rateWord,
  'GET /api/classroom/word/{id}/ai-content': words.notes,
  'POST /api/words/wrong-answers/update-attempt': ratings.rateWrongAnswer,
  'POST /api/classroom/wrong-answer/record': ratings.recordWrongAnswer,
};
