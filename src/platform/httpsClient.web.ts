import { type HttpsReply, type HttpsRequest, sendWithin } from './httpsRequest';
import { localAddress } from './localAddress.web';

export function sendHttps(request: HttpsRequest): Promise<HttpsReply> {
  return sendWithin(request, (url, init) =>
    fetch(localAddress(url), { ...init, credentials: 'omit', redirect: 'error' }),
  );
}
