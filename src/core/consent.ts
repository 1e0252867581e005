import { storage } from './storage/storage';

/** Nothing may use the network before this holds "1". Signing out keeps it. */
export const PRIVACY_NETWORK_CONSENT_KEY = 'norvaword.privacy-network-consent.v2';

/** Counts for this run, even if the device has no room to store the answer. */
let hasJustAgreed = false;

export const hasPrivacyNetworkConsent = (): boolean =>
  hasJustAgreed || storage.getItem(PRIVACY_NETWORK_CONSENT_KEY) === '1';

export function agreePrivacyNetworkConsent(): void {
  hasJustAgreed = true;
  storage.setItem(PRIVACY_NETWORK_CONSENT_KEY, '1');
  storage.setItem(`${PRIVACY_NETWORK_CONSENT_KEY}.at`, String(Date.now()));
}
