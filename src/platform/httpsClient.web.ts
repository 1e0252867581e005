import { API_ORIGIN } from './buildSettings.web';
import { type HttpsReply, type HttpsRequest, sendWithin } from './httpsRequest';
import { localAddress } from './localAddress.web';

/**
 * Where an answer might come from the cache, browsers let a request wait behind a hanging one to the same address, for
 * up to 20 s: who tried again would hang along. The server's sealed answers are never kept.
 */
const cacheFor = (url: string): RequestCache => (url.startsWith(`${API_ORIGIN}/`) ? 'no-store' : 'default');

export function sendHttps(request: HttpsRequest): Promise<HttpsReply> {
  return sendWithin(request, (url, init) =>
    fetch(localAddress(url), { ...init, credentials: 'omit', redirect: 'error', cache: cacheFor(url) }),
  );
}
