import { openKeyValueStore } from '../../platform/keyValueStore';

/** What survives a sign-out: settings of the device, the guest's flags and the consent. */
const KEPT_KEYS = new Set([
  'norvajp-app-theme',
  'display-locale',
  'notif-enabled',
  'reading.preferences',
  'wallpaper-light-selection',
  'wallpaper-dark-selection',
  'wallpaper-rotates-on-launch',
  'onboarding-done',
  'guest-browsing',
  'guest-hw-used',
  'guest-hw-day',
  'guest-hw-words',
  'handwriting-feedback-sound',
  'sound-enabled',
  'norvaword.privacy-network-consent.v2',
  'norvaword.privacy-network-consent.v2.at',
]);
const ACCOUNT_PREFIX = 'academy-account:';
const OWNER_PREFIX = 'academy-legacy-owner:';
const STICKER_PREFIX = 'sticker.wall.snapshot.v1:';
const KEPT_PREFIXES = [
  'typing-input-mode:v1:',
  'reading-resume:v1:',
  ACCOUNT_PREFIX,
  OWNER_PREFIX,
  STICKER_PREFIX,
];

export const mmkv = openKeyValueStore('norvaword-secure-v1');

export const storage = {
  getItem: (key: string): string | null => mmkv.getString(key) ?? null,

  /** Answers whether the device kept the value: a full browser store refuses, and no screen may fail for that. */
  setItem(key: string, value: string): boolean {
    try {
      mmkv.set(key, value);
      return true;
    } catch {
      return false;
    }
  },

  removeItem: (key: string): void => mmkv.remove(key),

  clear: (): void => mmkv.clearAll(),

  clearUserScoped(): void {
    for (const key of mmkv.getAllKeys()) {
      if (KEPT_KEYS.has(key) || KEPT_PREFIXES.some((prefix) => key.startsWith(prefix))) continue;
      mmkv.remove(key);
    }
  },

  clearDeletedAccount(accountId: string): void {
    if (!accountId) return;
    mmkv.remove(STICKER_PREFIX + accountId);
    for (const key of mmkv.getAllKeys()) {
      if (key.startsWith(`${ACCOUNT_PREFIX}${accountId}:`)) mmkv.remove(key);
      else if (key.startsWith(OWNER_PREFIX) && mmkv.getString(key) === accountId) {
        mmkv.remove(key.slice(OWNER_PREFIX.length));
        mmkv.remove(key);
      }
    }
  },
};
