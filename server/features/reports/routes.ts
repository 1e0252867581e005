import type { Routes } from '../../router';
import * as learningHub from './learningHub';
import * as reports from './reports';

export const routes: Routes = {
  'POST /api/words/learning-report/list': reports.list,
  'POST /api/words/learning-report/summary': reports.summary,
  'GET /api/keyboard/learning/progress': reports.keyboardSpelling,
  'POST /api/dashboard/learning-hub': learningHub.hub,
};
