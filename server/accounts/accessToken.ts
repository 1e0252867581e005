import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { collection, save } from '../records';

interface Secret {
  value: string;
}

interface Claims {
  /** The session. */
  sid: string;
  /** Seconds since the epoch, as in every JSON Web Token. */
  exp: number;
}

const secrets = collection<Secret>('secrets');
if (!secrets.get('tokens')) save(secrets.put('tokens', { value: randomBytes(32).toString('hex') }));

/** Every token is signed with, or derived from, this server's own secret. */
export const sealText = (text: string): string =>
  createHmac('sha256', secrets.get('tokens')?.value ?? '')
    .update(text)
    .digest('base64url');

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export function createAccessToken(claims: Claims): string {
  const content = `${HEADER}.${encode(claims)}`;
  return `${content}.${sealText(content)}`;
}

/** The claims of a token that this server has made, whether or not it is still alive. */
export function readAccessToken(token: string): Claims | undefined {
  const [header, payload = '', signature = ''] = token.split('.');
  const expected = Buffer.from(sealText(`${header}.${payload}`));
  const given = Buffer.from(signature);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
}
