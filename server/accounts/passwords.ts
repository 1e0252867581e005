import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const derive = promisify(scrypt) as (password: string, salt: Buffer, length: number) => Promise<Buffer>;
const LENGTH = 32;

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  const hash = await derive(password, salt, LENGTH);
  return `${salt.toString('base64')}:${hash.toString('base64')}`;
}

export async function isPassword(password: string, stored: string | undefined): Promise<boolean> {
  const [salt = '', hash = ''] = (stored ?? '').split(':');
  // An account without a password takes as long as any other, and so tells nothing.
  const derived = await derive(password, Buffer.from(salt, 'base64'), LENGTH);
  const expected = Buffer.from(hash, 'base64');
  return expected.length === LENGTH && timingSafeEqual(derived, expected);
}
