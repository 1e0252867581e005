import type { Routes } from '../../router';
import * as events from './events';

export const routes: Routes = { 'POST /api/me/stickers/events': events.report };
