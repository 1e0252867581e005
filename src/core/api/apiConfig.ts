import { API_ORIGIN, MEDIA_ORIGIN } from '../../platform/buildSettings';

export const API_BASE_URL = API_ORIGIN;
export const PRODUCTION_API_ORIGIN = API_ORIGIN;
export const PRODUCTION_MEDIA_ORIGIN = MEDIA_ORIGIN;
export const MOBILE_GATEWAY_PREFIX = '/bff/mobile';

export const API_ENCRYPTION_ENABLED = true;
/** Base64 of a PEM text; when it is set, requests are sealed for this key instead of the built-in one. */
export const DEBUG_ENCRYPTION_PUBLIC_KEY_B64 = '';

export const CLIENT_SECURITY_VERSION = '3';
export const CLIENT_VERSION_FALLBACK = '1.2.1';
export const CLIENT_BUILD_FALLBACK = '16';
