import type { Routes } from '../../router';
import * as account from './account';
import * as pictures from './pictures';
import * as preference from './preference';

export const routes: Routes = {
  'GET /api/auth/info': account.info,
  'PUT /api/user/profile': account.changeProfile,
  'POST /api/upload/image': pictures.upload,
  'DELETE /api/user/account': account.remove,
  'GET /api/user/preference': preference.read,
  'PATCH /api/user/preference/content-variant': preference.changeContentVariant,
};
