import type { Routes } from '../../router';
import * as feedback from './feedback';

export const routes: Routes = { 'POST /api/feedback/submit': feedback.submit };
