import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  Login: () => import('./LoginScreen').then((file) => file.LoginScreen),
  OTP: () => import('./OTPScreen').then((file) => file.OTPScreen),
  Register: () => import('./RegisterScreen').then((file) => file.RegisterScreen),
  WeChatPhone: () => import('./WeChatPhoneScreen').then((file) => file.WeChatPhoneScreen),
  Access: () => import('./LanguageAccessScreen').then((file) => file.LanguageAccessScreen),
};
