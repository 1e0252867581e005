const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How long an answer counts as fresh. */
export const staleTime = {
  realtime: 15 * SECOND,
  short: 5 * MINUTE,
  medium: 30 * MINUTE,
  long: 6 * HOUR,
  content: DAY,
  static: 7 * DAY,
} as const;

/** How long an answer that no screen shows is kept. Above "long" the figures differ from `staleTime`. */
export const cacheTime = {
  realtime: 15 * SECOND,
  short: 5 * MINUTE,
  medium: 30 * MINUTE,
  long: 6 * HOUR,
  day: DAY,
  content: 7 * DAY,
  static: 30 * DAY,
} as const;

/** For built-in content: it needs no server, never ages, and its module keeps it anyway. */
export const builtInContent = {
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: 0,
  retry: false,
} as const;
