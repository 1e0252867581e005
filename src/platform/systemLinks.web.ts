import { localAddress } from './localAddress.web';

/** A browser ignores schemes that it does not know, so only web and mail addresses count as openable. */
export async function openLink(url: string): Promise<void> {
  if (/^mailto:/i.test(url)) {
    location.href = url;
    return;
  }
  if (!/^https?:\/\//i.test(url)) throw new Error(`No app opens ${url}`);
  window.open(localAddress(url), '_blank', 'noopener');
}

export async function openSystemSettings(): Promise<void> {
  throw new Error('A page has no settings of its own');
}

/** In the browser a deep link stands in the page's address: ?link=norvaword://academy */
export function onDeepLink(listener: (url: string) => void): () => void {
  const url = new URLSearchParams(location.search).get('link');
  if (url) listener(url);
  return () => {};
}
