import { SERVER_PUBLIC_KEY } from '../../platform/buildSettings';
import { cryptography } from '../../platform/cryptography';
import { serverNow } from '../time/serverTime';
import { API_ENCRYPTION_ENABLED, DEBUG_ENCRYPTION_PUBLIC_KEY_B64 } from './apiConfig';
import { decodeText, fromBase64, toBase64 } from './bytes';
import { importRequestKey, open, type Sealed, seal } from './encryption';
import { generateSignature } from './signature';

interface ExchangeParams {
  key: string;
  ts: number;
  nonce: string;
  sign: string;
}

/** What the reply to one request is opened with; it lives as long as the request. */
export interface ExchangeContext {
  aesKey: CryptoKey;
}

interface Exchange {
  params: ExchangeParams;
  context: ExchangeContext;
}

const KEY_LENGTH = 32;
const NONCE_LENGTH = 16;

let serverKey: Promise<CryptoKey> | undefined;

function importServerKey(): Promise<CryptoKey> {
  const pem = DEBUG_ENCRYPTION_PUBLIC_KEY_B64
    ? decodeText(fromBase64(DEBUG_ENCRYPTION_PUBLIC_KEY_B64))
    : SERVER_PUBLIC_KEY;
  const der = fromBase64(pem.replace(/-----[^-]+-----|\s/g, ''));
  return cryptography.subtle.importKey('spki', der, { name: 'RSA-OAEP', hash: 'SHA-256' }, false, [
    'encrypt',
  ]);
}

export const isEncryptionEnabled = (): boolean => API_ENCRYPTION_ENABLED;

/** A new key for one request, wrapped for the server; `sealBody` seals the body under it, if there is one. */
async function exchange(
  sealBody: (key: CryptoKey) => string | Promise<string>,
): Promise<Exchange & { data: string }> {
  const raw = cryptography.randomBytes(KEY_LENGTH);
  serverKey ??= importServerKey();
  const wrapping = serverKey.then((key) => cryptography.subtle.encrypt({ name: 'RSA-OAEP' }, key, raw));
  const sealing = importRequestKey(cryptography, raw).then(async (aesKey) => ({
    aesKey,
    data: await sealBody(aesKey),
  }));
  const [wrapped, { aesKey, data }] = await Promise.all([wrapping, sealing]);
  const key = toBase64(new Uint8Array(wrapped));
  const ts = serverNow();
  const nonce = toBase64(cryptography.randomBytes(NONCE_LENGTH));
  const sign = generateSignature(data, key, ts, nonce);
  return { data, params: { key, ts, nonce, sign }, context: { aesKey } };
}

export async function encryptRequest(
  body: unknown,
): Promise<(Exchange & { encryptedData: string }) | undefined> {
  if (!isEncryptionEnabled()) return undefined;
  const { data, ...rest } = await exchange((key) => seal(cryptography, key, body));
  return { encryptedData: data, ...rest };
}

/** For a request without a body: the server needs a key to seal its reply. */
export async function generateEncryptionExchange(): Promise<Exchange | undefined> {
  if (!isEncryptionEnabled()) return undefined;
  const { params, context } = await exchange(() => '');
  return { params, context };
}

export function setEncryptionHeaders(headers: Record<string, string>, params: ExchangeParams): void {
  headers['X-Encryption-Key'] = params.key;
  headers['X-Encryption-Ts'] = String(params.ts);
  headers['X-Encryption-Nonce'] = params.nonce;
  headers['X-Encryption-Sign'] = params.sign;
}

export const isEncryptedResponse = (body: unknown): body is Sealed =>
  typeof body === 'object' &&
  body !== null &&
  typeof (body as Partial<Sealed>).data === 'string' &&
  !('code' in body) &&
  !('success' in body);

export async function decryptResponse(body: Sealed, context?: ExchangeContext): Promise<unknown> {
  if (!isEncryptionEnabled() || !context) throw new Error('Encrypted response has no request-bound key');
  return open(cryptography, context.aesKey, body);
}
