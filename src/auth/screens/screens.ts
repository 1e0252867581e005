import type { ScreenLoaders } from '../../core/screenLoaders';

// A line a route: OTP: () => import('./OTPScreen').then((file) => file.OTPScreen),
export const screens: ScreenLoaders = {
  Login: () => import('./GuestEntryScreen').then((file) => file.GuestEntryScreen),
};
