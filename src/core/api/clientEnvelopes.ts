import { ownText } from '../ownText';
import type { ApiEnvelope } from '../records/envelope';

/** The answers that the client gives itself when the server's own cannot be had or trusted. */
export const encryptionFailed: ApiEnvelope<never> = {
  code: 498,
  get message() {
    return ownText('安全请求加密失败', 'The request could not be secured');
  },
  errorCode: 'CLIENT_ENCRYPTION_FAILED',
  data: null,
};

export const decryptionFailed: ApiEnvelope<never> = {
  code: 498,
  get message() {
    return ownText('安全响应校验失败', 'The reply could not be verified');
  },
  errorCode: 'RESPONSE_DECRYPTION_FAILED',
  data: null,
};

export const encryptionRequired: ApiEnvelope<never> = {
  code: 498,
  success: false,
  data: null,
  get message() {
    return ownText('安全响应校验失败', 'The reply could not be verified');
  },
  errorCode: 'RESPONSE_ENCRYPTION_REQUIRED',
};

export const transportFailed: ApiEnvelope<never> = {
  code: 500,
  get message() {
    return ownText('网络请求失败', 'No connection. Please try again.');
  },
  data: null,
};

export const noFile: ApiEnvelope<never> = {
  code: 502,
  success: false,
  data: null,
  get message() {
    return ownText('下载接口未返回文件', 'The server sent no file');
  },
};

/** Also the answer to a request that was signed at the wrong time. */
export const HANDSHAKE_FAILED = 'ENCRYPTION_HANDSHAKE_FAILED';

/** What the gateway may say in the clear: it fails before it knows the request's key. */
const GATEWAY_CODES = new Set([
  HANDSHAKE_FAILED,
  'ENCRYPTION_RESPONSE_FAILED',
  'MOBILE_GATEWAY_INVALID',
  'GATEWAY_REQUIRED',
  'SECURITY_PROVIDER_UNAVAILABLE',
  'REQUEST_TOO_LARGE',
  'REQUEST_HEADERS_TOO_LARGE',
  'MOBILE_CLIENT_UPGRADE_REQUIRED',
  'TRUSTED_EDGE_REQUIRED',
  'ORIGIN_REJECTED',
  'BFF_ROUTE_NOT_FOUND',
  'BFF_UNAVAILABLE',
  'UPSTREAM_ENCRYPTION_FAILED',
  'UPSTREAM_REDIRECT_REJECTED',
  'RATE_LIMITED',
]);

/** The envelope for a failure of the gateway itself; nothing when the reply does not have that form. */
export function plaintextProtocolFailure(body: unknown, status: number): ApiEnvelope<never> | undefined {
  if (typeof body !== 'object' || body === null || status < 400) return undefined;
  const { code, data, errorCode } = body as Partial<ApiEnvelope>;
  if (code !== status || (data !== undefined && data !== null)) return undefined;
  const reason = errorCode || (status === 429 ? 'RATE_LIMITED' : '');
  if (!GATEWAY_CODES.has(reason)) return undefined;
  return { code: status, success: false, data: null, message: reason, errorCode: reason };
}
