import { DEVELOPMENT_KEY, DEVELOPMENT_SIGNING_TEXT } from '../../src/platform/developmentKey.ts';

type Settings = Partial<Record<keyof typeof import('../../src/platform/buildSettings'), string>>;

/** Whoever has this source can read and forge what the development key seals, so no client of a real server has it. */
export function refuseDevelopmentKey(settings: Settings): void {
  const { API_ORIGIN = '', ICP_FILING = '' } = settings;
  const { SERVER_PUBLIC_KEY = DEVELOPMENT_KEY, SIGNING_TEXT = DEVELOPMENT_SIGNING_TEXT } = settings;
  const isRelease = ICP_FILING !== '' || !/^(https:\/\/[\w.-]+\.example)?$/.test(API_ORIGIN);
  if (!isRelease) return;
  const missing = [
    SERVER_PUBLIC_KEY === DEVELOPMENT_KEY && 'SERVER_PUBLIC_KEY',
    SIGNING_TEXT === DEVELOPMENT_SIGNING_TEXT && 'SIGNING_TEXT',
  ].filter(Boolean);
  if (missing.length === 0) return;
  throw new Error(
    `A release cannot keep the development values of ${missing.join(' and ')}, which everybody can read: set them where API_ORIGIN is set.`,
  );
}
