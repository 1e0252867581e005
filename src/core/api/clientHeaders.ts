import { clientMetadata } from '../../platform/clientMetadata';
import { currentUiLocale } from '../currentUiLocale';
import { getAppConfig } from '../edition';
import { CLIENT_BUILD_FALLBACK, CLIENT_SECURITY_VERSION, CLIENT_VERSION_FALLBACK } from './apiConfig';
import { installationId } from './deviceDescriptor';

/** The release that runs here, as the host calls it. */
export const clientVersion = (): string => clientMetadata().versionName || CLIENT_VERSION_FALLBACK;

export function applyClientMetadata(headers: Record<string, string>): void {
  const { flavour, versionCode } = clientMetadata();
  headers['X-Client-Security-Version'] = CLIENT_SECURITY_VERSION;
  headers['X-Client-Installation-ID'] = installationId();
  headers['X-Client-Platform'] = 'android';
  headers['X-Client-Variant'] = flavour || getAppConfig().variant;
  headers['X-Client-Version'] = clientVersion();
  headers['X-Client-Build'] = String(versionCode || CLIENT_BUILD_FALLBACK);
}

/** The headers of a request before its token and its encryption. Form data brings its own content type. */
export function requestHeaders(
  path: string,
  own: Record<string, string> | undefined,
  isForm: boolean,
): Record<string, string> {
  const headers: Record<string, string> = { 'Content-Type': 'application/json', ...own };
  if (isForm) delete headers['Content-Type'];
  headers['X-Language-Code'] = getAppConfig().languageCode;
  headers['X-UI-Locale'] = currentUiLocale();
  applyClientMetadata(headers);
  if (path.includes('/api/reading') || path.includes('/reading/'))
    headers['X-Reading-Content-Pack'] = 'app_v2';
  return headers;
}
