import type { Routes } from '../../router';
import * as attempts from './attempts';
import * as dashboard from './dashboard';
import * as drafts from './drafts';
import * as history from './history';
import * as papers from './papers';
import * as points from './points';
import * as reviews from './reviews';
import * as verdicts from './verdicts';

export const routes: Routes = {
  'GET /api/exam/papers': papers.list,
  'GET /api/exam/papers/{id}': papers.read,
  'GET /api/exam/papers/{id}/questions': papers.questions,
  'GET /api/exam/papers/{id}/mock-sets': papers.mockSets,
  'GET /api/exam/papers/{id}/variation-questions': papers.variations,
  'GET /api/exam/papers/{id}/lesson-packs': papers.packs,
  'GET /api/exam/papers/{id}/training-packs': papers.packs,
  'GET /api/exam/mock-sets/{id}': papers.mockSet,
  'POST /api/exam/papers/{id}/attempts/submit': attempts.submitPaper,
  'POST /api/exam/mock-sets/{id}/attempts/submit': attempts.submitMockSet,
  'GET /api/exam/attempts/{id}/review': history.review,
  'GET /api/exam/drafts': drafts.read,
  'PUT /api/exam/drafts': drafts.write,
  'DELETE /api/exam/drafts': drafts.remove,
  'GET /api/exam/knowledge-tree': points.tree,
  'GET /api/exam/knowledge-points/{id}': points.study,
  'POST /api/exam/knowledge-points/{id}/practice': points.practise,
  'GET /api/exam/me/reviews': reviews.queue,
  'POST /api/exam/me/reviews/{id}': reviews.submit,
  'GET /api/exam/me/weak-vocabulary': verdicts.weakWords,
  'GET /api/exam/me/attempts': history.list,
  'GET /api/exam/me/dashboard': dashboard.read,
};
