import { sha256 } from '@noble/hashes/sha2.js';
import { SIGNING_TEXT } from '../../platform/buildSettings';
import { encodeText, toBase64 } from './bytes';

/** What the server checks before it opens a request. `data` is the sealed body, or the empty text without one. */
export function generateSignature(
  data: string,
  key: string,
  timestamp: number,
  nonce: string,
  constant = SIGNING_TEXT,
): string {
  const digest = sha256(encodeText([data, key, timestamp, nonce, constant].join('|')));
  // A shift would cut the milliseconds to 32 bits first.
  return toBase64(digest.map((byte, i) => byte ^ i ^ (Math.floor(timestamp / 2 ** (i % 8)) & 0xff)));
}
