import { constants, privateDecrypt, webcrypto } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { vi } from 'vitest';
import type { ApiEnvelope } from '../records/envelope';
import { toBase64 } from './bytes';
import { type Cryptography, importRequestKey, open, seal } from './encryption';
import { generateSignature } from './signature';

export interface GatewayRequest {
  method: string;
  /** The logical path, query included. */
  path: string;
  headers: Record<string, string>;
  /** The access token it came with. */
  token?: string;
  /** The body as it travelled. */
  sent?: unknown;
  /** The body as it was before it was sealed. */
  // biome-ignore lint/suspicious/noExplicitAny: a test knows what it has sent.
  body?: any;
}

type Answer = Partial<ApiEnvelope> | Response;

const node: Cryptography = {
  subtle: webcrypto.subtle as unknown as SubtleCrypto,
  randomBytes: (length) => webcrypto.getRandomValues(new Uint8Array(length)),
};
const privateKey = readFileSync(new URL('../../../server/keys/gateway-private.pem', import.meta.url), 'utf8');

/** The key that the request brings, after its signature has been checked. */
function requestKey(headers: Record<string, string>, data: string): Promise<CryptoKey> {
  const key = headers['X-Encryption-Key'] ?? '';
  const sign = generateSignature(
    data,
    key,
    Number(headers['X-Encryption-Ts']),
    headers['X-Encryption-Nonce'] ?? '',
  );
  if (sign !== headers['X-Encryption-Sign']) throw new Error('Wrong signature');
  const raw = privateDecrypt(
    { key: privateKey, oaepHash: 'sha256', padding: constants.RSA_PKCS1_OAEP_PADDING },
    Buffer.from(key, 'base64'),
  );
  return importRequestKey(node, new Uint8Array(raw));
}

const untilAborted = (signal: AbortSignal | null | undefined): Promise<never> =>
  new Promise((_, reject) => {
    signal?.addEventListener('abort', () => reject(signal.reason));
  });

/**
 * For tests: the server at the far end of `fetch`. It opens what the client has sealed, lists it, and seals what
 * `answer` gives, success unless it says otherwise. A `Response` goes out as it is.
 */
export function testGateway(answer: (request: GatewayRequest) => Answer | Promise<Answer>): GatewayRequest[] {
  const requests: GatewayRequest[] = [];
  vi.stubGlobal('fetch', async (url: string, init: globalThis.RequestInit) => {
    const headers = init.headers as Record<string, string>;
    const isSealed = 'X-Encryption-Key' in headers;
    const data = isSealed && init.body ? (JSON.parse(init.body as string).data as string) : '';
    const key = isSealed ? await requestKey(headers, data) : undefined;
    const request: GatewayRequest = {
      method: init.method ?? '',
      path: url.replace('/bff/mobile', ''),
      headers,
      token: headers.Authorization?.replace('Bearer ', ''),
      sent: init.body,
      body: key && data ? await open(node, key, { data }) : init.body,
    };
    requests.push(request);
    const reply = await Promise.race([answer(request), untilAborted(init.signal)]);
    init.signal?.throwIfAborted();
    if (reply instanceof Response) return reply;
    const envelope = {
      code: 200,
      success: !reply.code || reply.code < 300,
      data: null,
      message: '',
      ...reply,
    };
    const body = key ? { data: await seal(node, key, envelope) } : envelope;
    return Response.json(body, { status: envelope.code });
  });
  return requests;
}

/** An access token that ends after so many seconds. */
export function accessToken(secondsToLive: number, name = 'learner'): string {
  const payload = { name, exp: Math.floor(Date.now() / 1000) + secondsToLive };
  return `head.${toBase64(new TextEncoder().encode(JSON.stringify(payload))).replace(/=+$/, '')}.sign`;
}
