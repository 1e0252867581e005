import { type Bytes, decodeText, encodeText, fromBase64, toBase64 } from './bytes';

/** The client hands in the platform's cryptography, the local server that of Node. */
export interface Cryptography {
  subtle: SubtleCrypto;
  randomBytes(length: number): Bytes;
}

const IV_LENGTH = 12;

export const importRequestKey = ({ subtle }: Cryptography, raw: Bytes): Promise<CryptoKey> =>
  subtle.importKey('raw', raw, { name: 'AES-GCM' }, false, ['encrypt', 'decrypt']);

/** A JSON value under the key of one request: IV, ciphertext and tag as one Base64 text. */
export async function seal(cryptography: Cryptography, key: CryptoKey, value: unknown): Promise<string> {
  const iv = cryptography.randomBytes(IV_LENGTH);
  const plain = encodeText(JSON.stringify(value));
  const sealed = await cryptography.subtle.encrypt({ name: 'AES-GCM', iv }, key, plain).catch(() => {
    throw new Error('AES-GCM encryption failed');
  });
  const packed = new Uint8Array(IV_LENGTH + sealed.byteLength);
  packed.set(iv);
  packed.set(new Uint8Array(sealed), IV_LENGTH);
  return toBase64(packed);
}

export interface Sealed {
  data: string;
  /** With both of these, `data` is the ciphertext alone. */
  iv?: string;
  tag?: string;
}

function unpack({ data, iv, tag }: Sealed): [iv: Bytes, sealed: Bytes] {
  const bytes = fromBase64(data);
  if (!iv || !tag) return [bytes.subarray(0, IV_LENGTH), bytes.subarray(IV_LENGTH)];
  return [fromBase64(iv), new Uint8Array([...bytes, ...fromBase64(tag)])];
}

export async function open({ subtle }: Cryptography, key: CryptoKey, sealed: Sealed): Promise<unknown> {
  const [iv, bytes] = unpack(sealed);
  const plain = await subtle.decrypt({ name: 'AES-GCM', iv }, key, bytes).catch(() => {
    throw new Error('AES-GCM decryption failed');
  });
  return JSON.parse(decodeText(new Uint8Array(plain)));
}
