import type { Routes } from '../../router';
import * as quests from './quests';

export const routes: Routes = {
  'POST /api/user/quests/daily': quests.daily,
  'POST /api/user/quests/weekly': quests.weekly,
  'POST /api/user/quests/{questId}/claim': quests.claim,
};
