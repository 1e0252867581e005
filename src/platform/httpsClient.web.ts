import { API_ORIGIN } from './buildSettings.web';
import { type HttpsReply, type HttpsRequest, sendWithin } from './httpsRequest';
import { localAddress } from './localAddress.web';

/**
 * Browsers let a request that the cache might answer wait up to 20 s behind a hanging one to the same address, so that
 * another try would hang too. The server's sealed answers are never cached.
 */
const cacheFor = (url: string): RequestCache => (url.startsWith(`${API_ORIGIN}/`) ? 'no-store' : 'default');

export function sendHttps(request: HttpsRequest): Promise<HttpsReply> {
  return sendWithin(request, (url, init) =>
    fetch(localAddress(url), { ...init, credentials: 'omit', redirect: 'error', cache: cacheFor(url) }),
  );
}
