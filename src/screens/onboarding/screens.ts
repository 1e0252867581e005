/*
 * Loads the onboarding flow's code only when the loader is called.
 */
import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  Onboarding: () => import('./OnboardingFlow').then((file) => file.OnboardingFlow),
};
