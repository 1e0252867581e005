import { API_BASE_URL } from '../api/apiConfig';
import { resolveTrustedAPIURL } from '../api/trustedUrls';

/** The address that an image view loads for what a record of the server names, or undefined. */
export function resolveImageUrl(value?: string | null): string | undefined {
  const wanted = value?.trim();
  if (!wanted) return undefined;
  if (wanted.startsWith('/api/')) {
    try {
      return resolveTrustedAPIURL(API_BASE_URL, wanted);
    } catch {
      return undefined;
    }
  }
  if (/^(https?:\/\/|data:)/i.test(wanted)) return wanted;
  return `${API_BASE_URL.replace(/\/+$/, '')}/${wanted.replace(/^\//, '')}`;
}
