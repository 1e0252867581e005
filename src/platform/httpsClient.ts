import { type HttpsReply, type HttpsRequest, sendWithin } from './httpsRequest';

/**
 * The host's network stack does not follow redirects and keeps no cookies or credentials; React Native's fetch has no
 * option for that. An answer from another address than the one asked shows that the host's stack was built otherwise,
 * and is refused.
 */
export function sendHttps(request: HttpsRequest): Promise<HttpsReply> {
  return sendWithin(request, async (url, init) => {
    const response = await fetch(url, { ...init, credentials: 'omit' });
    if (response.url && response.url !== url) throw new TypeError('Redirect refused');
    return response;
  });
}
