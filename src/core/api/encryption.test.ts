import { expect, test } from 'vitest';
import { cryptography } from '../../platform/cryptography';
import { fromBase64, toBase64 } from './bytes';
import { importRequestKey, open, seal } from './encryption';
import { generateSignature } from './signature';

// A reply as the server seals it: the key is 32 times 2, the IV 12 times 1.
const SEALED = 'AQEBAQEBAQEBAQEB3fIcJmNRzrEUHz3PC7UsIhq3nhqfKjxLH+Ok2sTIRFlRnvlWkw==';
const key = importRequestKey(cryptography, new Uint8Array(32).fill(2));

test.each([
  ['', '7BGmzpaLxT/v770dgrgMwcApq47qkrklJmypFp/ImKA='],
  ['ZGF0YQ==', 'MWEdJdNkJZKRFj35ooTXjJJSQfhbQvn+b67k0+1za14='],
])('the signature of "%s" is the one that the server expects', (data, signature) => {
  expect(generateSignature(data, 'a2V5', 1_700_000_000_000, 'bm9uY2U=', 'test-constant')).toBe(signature);
});

test('a reply opens in one piece or in three', async () => {
  const bytes = fromBase64(SEALED);
  const part = (from: number, to?: number) => toBase64(bytes.slice(from, to));
  const forms = [
    { data: SEALED },
    { data: SEALED, iv: part(0, 12), tag: '' },
    { data: part(12, -16), iv: part(0, 12), tag: part(-16) },
  ];
  for (const form of forms) {
    expect(await open(cryptography, await key, form)).toEqual({ code: 200, data: 1 });
  }
});

test('a changed byte or another key is noticed', async () => {
  const changed = fromBase64(SEALED);
  changed[20] = (changed[20] ?? 0) ^ 1;
  await expect(open(cryptography, await key, { data: toBase64(changed) })).rejects.toThrow(
    'AES-GCM decryption failed',
  );
  const other = await importRequestKey(cryptography, new Uint8Array(32).fill(3));
  await expect(open(cryptography, other, { data: SEALED })).rejects.toThrow('AES-GCM decryption failed');
});

test('equal bodies are sealed differently', async () => {
  const first = await seal(cryptography, await key, {});
  expect(first).toHaveLength(40);
  expect(await seal(cryptography, await key, {})).not.toBe(first);
});
