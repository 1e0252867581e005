import { openKeyValueStore, storedElsewhere } from '../../platform/keyValueStore';
import { type AppVariant, activeVariant } from '../edition';

/** What survives a sign-out: settings of the device, what a guest has done, and the consent. */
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
  'guest-words-given',
  'guest-words-taken',
  'guest-words-to-bring',
  'handwriting-feedback-sound',
  'sound-enabled',
  'norvaword.privacy-network-consent.v2',
  'norvaword.privacy-network-consent.v2.at',
]);
/** After the language: how far a guest has come with its built-in words. */
export const GUEST_PROGRESS = '-starter-guest-progress-v1';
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

/** The account that the records of this store belong to. Signing out removes it with them. */
const OWNER_KEY = 'signed-in-account';

/** All of this can be asked for again, unlike what a learner did. */
export const SERVER_ANSWERS_KEY = 'server-answers:v1';

const STORE = 'norvaword-secure-v1';
export const mmkv = openKeyValueStore(STORE, activeVariant, SERVER_ANSWERS_KEY);

const outlivesSignOut = (key: string): boolean =>
  KEPT_KEYS.has(key) ||
  key.endsWith(GUEST_PROGRESS) ||
  KEPT_PREFIXES.some((prefix) => key.startsWith(prefix));

/** The account that this client writes for. */
let writer: string | null = null;

/** In another tab the learner may have signed out or changed: late writes must not bring the old records back. */
const isLate = (key: string): boolean =>
  writer !== null && writer !== storage.account() && !outlivesSignOut(key);

export const storage = {
  getItem: (key: string): string | null => mmkv.getString(key) ?? null,

  /** Answers whether the device kept the value: a full browser store refuses, and no screen may fail for that. */
  setItem(key: string, value: string): boolean {
    if (isLate(key)) return false;
    try {
      mmkv.set(key, value);
      return true;
    } catch {
      return false;
    }
  },

  removeItem: (key: string): void => mmkv.remove(key),

  clear: (): void => mmkv.clearAll(),

  /** The account whose records these are; null when a guest's are the only ones. */
  account: (): string | null => mmkv.getString(OWNER_KEY) ?? null,

  /**
   * A record of the same learner in another edition of the page. All editions share one sign-in, and a sign-out clears
   * all their stores.
   */
  getItemOf(edition: AppVariant, key: string): string | null {
    const isTheirs = storedElsewhere(STORE, edition, OWNER_KEY) === storage.account();
    return isTheirs ? (storedElsewhere(STORE, edition, key) ?? null) : null;
  },

  /** Gives the store to the learner who studies from now on. */
  writeFor(accountId: string | null): void {
    writer = null;
    if (accountId !== null && storage.setItem(OWNER_KEY, accountId)) writer = accountId;
  },

  clearUserScoped(): void {
    for (const key of mmkv.getAllKeys()) if (!outlivesSignOut(key)) mmkv.remove(key);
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
