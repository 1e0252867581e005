import type { ApiEnvelope } from '../records/envelope';
import { decryptionFailed, encryptionRequired, plaintextProtocolFailure } from './clientEnvelopes';
import {
  decryptResponse,
  type ExchangeContext,
  encryptRequest,
  generateEncryptionExchange,
  isEncryptedResponse,
  isEncryptionEnabled,
  setEncryptionHeaders,
} from './exchange';

export interface Shielded {
  body?: string | FormData;
  /** Missing for what travels in the clear: the form of an upload. */
  context?: ExchangeContext;
}

/** Seals a request on its way out and writes the headers that go with it. Fails when it cannot. */
export async function shieldRequest(
  path: string,
  body: string | FormData | undefined,
  headers: Record<string, string>,
): Promise<Shielded> {
  if (!isEncryptionEnabled() || !path.startsWith('/api/') || body instanceof FormData) return { body };
  if (body === undefined) {
    const exchange = await generateEncryptionExchange();
    if (!exchange) throw new Error('Request encryption returned no payload');
    setEncryptionHeaders(headers, exchange.params);
    return { context: exchange.context };
  }
  const exchange = await encryptRequest(JSON.parse(body));
  if (!exchange) throw new Error('Request encryption returned no payload');
  setEncryptionHeaders(headers, exchange.params);
  return { body: JSON.stringify({ data: exchange.encryptedData }), context: exchange.context };
}

/** `isServers`: the server itself speaks, so that what it says about the session counts. */
export interface Opened {
  reply: ApiEnvelope;
  isServers: boolean;
}

/** Opens a reply. One that came in the clear to a sealed request is not believed. */
export async function openReply(body: unknown, status: number, context?: ExchangeContext): Promise<Opened> {
  if (isEncryptedResponse(body)) {
    try {
      return { reply: (await decryptResponse(body, context)) as ApiEnvelope, isServers: true };
    } catch {
      return { reply: decryptionFailed, isServers: false };
    }
  }
  if (!context) return { reply: body as ApiEnvelope, isServers: true };
  return { reply: plaintextProtocolFailure(body, status) ?? encryptionRequired, isServers: false };
}
