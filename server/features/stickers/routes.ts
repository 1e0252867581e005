import type { Routes } from '../../router';
import * as events from './events';
import * as wall from './wall';

export const routes: Routes = {
  'GET /api/me/stickers': wall.read,
  'PUT /api/me/stickers/pin': wall.pin,
  'POST /api/me/stickers/seen': wall.markSeen,
  'POST /api/me/stickers/events': events.report,
};
