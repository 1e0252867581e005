import type { Routes } from '../../router';
import * as review from './review';

export const routes: Routes = {
  'POST /api/words/starter-review/state': review.state,
  'POST /api/words/starter-review/enroll': review.enroll,
  'POST /api/words/starter-review/unenroll': review.unenroll,
  'POST /api/words/starter-review/rate': review.rate,
};
