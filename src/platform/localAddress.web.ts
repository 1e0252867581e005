import { API_ORIGIN, MEDIA_ORIGIN, WEB_ORIGIN } from './buildSettings.web';

/** The browser's hosts file: our own origins lead to the server that also serves this page. */
export function localAddress(url: string): string {
  if (url.startsWith(`${API_ORIGIN}/`)) return url.slice(API_ORIGIN.length);
  if (url.startsWith(`${MEDIA_ORIGIN}/`)) return `/media${url.slice(MEDIA_ORIGIN.length)}`;
  if (url.startsWith(`${WEB_ORIGIN}/`)) return url.slice(WEB_ORIGIN.length);
  return url;
}
