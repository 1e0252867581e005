import type { Routes } from '../../router';
import * as handwriting from './handwriting';

export const routes: Routes = {
  'POST /api/classroom/handwriting/recognize': handwriting.recognise,
  'POST /api/guest/handwriting/recognize': handwriting.recognise,
};
