import { storage } from '../../core/storage/storage';

export const ONBOARDING_DONE_KEY = 'onboarding-done';
const DONE_USER_KEY = 'onboarding-done-user-id';
const DEFERRED_KEY = 'onboarding-book-deferred-user-id';

/** The server's name for the finished first run. Older installs used it for all languages. */
export const ONBOARDING_GUIDE_KEY = 'native_app_onboarding';
export const onboardingGuideKey = (languageCode: string): string => `${ONBOARDING_GUIDE_KEY}_${languageCode}`;

const holdsId = (key: string, userId?: string | null) => Boolean(userId) && storage.getItem(key) === userId;

export const isOnboardingDone = (userId?: string | null): boolean =>
  storage.getItem(ONBOARDING_DONE_KEY) === '1' && holdsId(DONE_USER_KEY, userId);

export function markOnboardingDone(userId?: string | null): void {
  storage.setItem(ONBOARDING_DONE_KEY, '1');
  if (userId) storage.setItem(DONE_USER_KEY, userId);
}

/** For a learner who has done the first run elsewhere. */
export const rememberOnboardingDoneWithoutIntro = markOnboardingDone;

export function deferBookSelection(userId?: string | null): void {
  if (userId) storage.setItem(DEFERRED_KEY, userId);
}

export const hasDeferredBookSelection = (userId?: string | null): boolean => holdsId(DEFERRED_KEY, userId);
