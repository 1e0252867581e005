import { type HttpsReply, type HttpsRequest, sendWithin } from './httpsRequest';

/**
 * The host's network stack is built without redirects, cookies and stored credentials: React Native's fetch has no
 * option for them. An answer from another address than the one asked means that it was not, and is refused here.
 */
export function sendHttps(request: HttpsRequest): Promise<HttpsReply> {
  return sendWithin(request, async (url, init) => {
    const response = await fetch(url, { ...init, credentials: 'omit' });
    if (response.url && response.url !== url) throw new TypeError('Redirect refused');
    return response;
  });
}
