import type { Routes } from '../../router';
import * as recordings from './recordings';
import { upload } from './upload';

const RECORDINGS = 'POST /api/words/recordings';

export const routes: Routes = {
  [RECORDINGS]: upload,
  [`${RECORDINGS}/wall`]: recordings.wall,
  [`${RECORDINGS}/by-word`]: recordings.ofWord,
  [`${RECORDINGS}/star`]: recordings.star,
  [`${RECORDINGS}/delete`]: recordings.remove,
};
