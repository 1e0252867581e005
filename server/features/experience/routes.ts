import type { Routes } from '../../router';
import * as hub from './hub';
import * as points from './points';

export const routes: Routes = {
  'GET /api/user/xp': points.read,
  'POST /api/user/xp': points.add,
  'POST /api/user/xp/leaderboard': hub.leaderboard,
  'POST /api/me/experience-hub': hub.hub,
};
