import { storage } from './storage/storage';

/** Nothing may use the network before this holds "1". Signing out keeps it. */
export const PRIVACY_NETWORK_CONSENT_KEY = 'norvaword.privacy-network-consent.v2';

export const hasPrivacyNetworkConsent = (): boolean => storage.getItem(PRIVACY_NETWORK_CONSENT_KEY) === '1';

export function agreePrivacyNetworkConsent(): void {
  storage.setItem(PRIVACY_NETWORK_CONSENT_KEY, '1');
  storage.setItem(`${PRIVACY_NETWORK_CONSENT_KEY}.at`, String(Date.now()));
}
