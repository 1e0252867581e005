import type { Routes } from '../../router';
import * as credentials from './credentials';
import * as devices from './devices';
import * as kitSignIn from './kitSignIn';
import * as signIn from './signIn';

export const routes: Routes = {
  'POST /api/auth/login': signIn.login,
  'POST /api/auth/sms/send': signIn.sendCode,
  'POST /api/auth/sms/login': signIn.codeLogin,
  'POST /api/auth/register': signIn.register,
  'POST /api/auth/check-identifier': signIn.checkIdentifier,
  'POST /api/auth/refresh-token': signIn.refreshToken,
  'POST /api/auth/logout': signIn.logout,
  'GET /api/auth/one-click/config': kitSignIn.config,
  'POST /api/auth/one-click/login': kitSignIn.oneClickLogin,
  'GET /api/auth/apple/web/config': kitSignIn.config,
  'POST /api/auth/apple/web/start': kitSignIn.appleStart,
  'POST /api/auth/apple/web/login': kitSignIn.appleLogin,
  'POST /api/auth/wechat/prepare': kitSignIn.weChatPrepare,
  'POST /api/auth/wechat/login': kitSignIn.weChatLogin,
  'POST /api/auth/wechat/phone/send': kitSignIn.weChatSendCode,
  'POST /api/auth/wechat/phone/verify': kitSignIn.weChatVerifyPhone,
  'GET /api/auth/password': credentials.passwordState,
  'POST /api/auth/password': credentials.changePassword,
  'POST /api/auth/email': credentials.changeEmail,
  'GET /api/auth/devices': devices.list,
  'DELETE /api/auth/devices/{id}': devices.remove,
};
