import { sendHttps } from '../../platform/httpsClient';
import type { HttpsReply } from '../../platform/httpsRequest';
import { ownText } from '../ownText';
import { type ApiEnvelope, readableMessage } from '../records/envelope';
import { clockError, heedServerTime } from '../time/serverTime';
import type { ApiClient, RequestOptions } from './apiClient';
import { API_BASE_URL } from './apiConfig';
import { type ApiRequest, ApiSession, REFRESH_PATH } from './apiSession';
import { encryptionFailed, HANDSHAKE_FAILED, noFile, transportFailed } from './clientEnvelopes';
import { applyClientMetadata, requestHeaders } from './clientHeaders';
import { nativeDeviceDescriptor } from './deviceDescriptor';
import { isSessionRejected } from './sessionRecovery';
import { type Opened, openReply, type Shielded, shieldRequest } from './shield';
import { resolveTrustedAPIURL, validateAPIBaseURL } from './trustedUrls';

type ReplyKind = 'json' | 'blob';

const isSuccess = (code: number): boolean => code >= 200 && code <= 299;

const toJson = (body: unknown): string | undefined =>
  body === undefined || body === null ? undefined : JSON.stringify(body);

/** Names this device in requests about the account, since the server lists the learner's devices. */
function withDevice(path: string, request: ApiRequest): ApiRequest {
  if (!path.startsWith('/api/auth/') || typeof request.body !== 'string') return request;
  const body = { ...JSON.parse(request.body), device: nativeDeviceDescriptor() };
  return { ...request, body: JSON.stringify(body) };
}

function failIfAborted(signal?: AbortSignal): void {
  if (signal?.aborted) throw Object.assign(new Error('Request aborted'), { name: 'AbortError' });
}

const isFile = ({ status, headers }: HttpsReply): boolean =>
  isSuccess(status) && /^attachment(;|$)/i.test(headers.get('Content-Disposition') ?? '');

interface Answer extends Opened {
  /** Of the connection; the envelope has a code of its own. */
  status?: number;
}

async function readReply(response: HttpsReply, { context }: Shielded): Promise<Opened> {
  const { status } = response;
  if (status === 204 || status === 205) {
    return { reply: { code: status, success: true, data: null, message: '请求成功' }, isServers: true };
  }
  return openReply(JSON.parse(await response.text()), status, context);
}

/** Every request to the server goes through here. */
export class MobileApiClient extends ApiSession implements ApiClient {
  private readonly baseURL: string;

  constructor(baseURL: string) {
    super();
    this.baseURL = validateAPIBaseURL(baseURL);
  }

  get<T>(path: string, skipToken = false, { signal }: RequestOptions = {}): Promise<ApiEnvelope<T>> {
    return this.request<T>(path, { method: 'GET', signal }, skipToken);
  }

  post<T>(
    path: string,
    body?: unknown,
    skipToken = false,
    { signal }: RequestOptions = {},
  ): Promise<ApiEnvelope<T>> {
    return this.request<T>(path, { method: 'POST', signal, body: toJson(body) }, skipToken);
  }

  put<T>(path: string, body?: unknown): Promise<ApiEnvelope<T>> {
    return this.request<T>(path, { method: 'PUT', body: toJson(body) });
  }

  patch<T>(path: string, body?: unknown): Promise<ApiEnvelope<T>> {
    return this.request<T>(path, { method: 'PATCH', body: toJson(body) });
  }

  delete<T>(path: string, body?: unknown): Promise<ApiEnvelope<T>> {
    return this.request<T>(path, { method: 'DELETE', body: toJson(body) });
  }

  upload<T>(path: string, form: FormData): Promise<ApiEnvelope<T>> {
    return this.request<T>(path, { method: 'POST', body: form });
  }

  async postTransform<T>(path: string, body?: unknown) {
    const reply = await this.post<T>(path, body);
    const { code, success, data } = reply;
    return { success: isSuccess(code) && success !== false, data, message: readableMessage(reply) };
  }

  async postBlob(path: string, body?: unknown): Promise<Blob> {
    const request: ApiRequest = { method: 'POST', body: toJson(body) };
    const reply = await this.request<Blob>(path, request, false, false, 'blob');
    const { code, success, data } = reply;
    if (!isSuccess(code) || success === false || !data) {
      throw new Error(readableMessage(reply) || ownText('下载失败', 'Download failed'));
    }
    return data;
  }

  async request<T>(
    path: string,
    options: ApiRequest = {},
    skipToken = false,
    isRetry = false,
    replyKind: ReplyKind = 'json',
  ): Promise<ApiEnvelope<T>> {
    const generation = this.getSessionGeneration();
    const request = withDevice(path, options);
    const { signal } = request;
    failIfAborted(signal);

    const headers = requestHeaders(path, request.headers, request.body instanceof FormData);
    const token = skipToken ? null : await this.getAccessToken();
    this.failUnlessCurrent(generation);
    if (token) headers.Authorization = `Bearer ${token}`;
    failIfAborted(signal);

    const download = replyKind === 'blob';
    const ask = () => this.ask(path, request, headers, download);
    try {
      const knownError = clockError();
      let answer = await ask();
      this.failUnlessCurrent(generation);
      // What is signed at the wrong time is refused, and the refusal tells the right one.
      if (answer.reply.errorCode === HANDSHAKE_FAILED && clockError() !== knownError) {
        answer = await ask();
        this.failUnlessCurrent(generation);
      }
      const { reply, isServers, status } = answer;
      if (!isServers) return reply as ApiEnvelope<T>;

      const isUnauthorized = status === 401 || reply.code === 401;
      const mayRepeat = isUnauthorized && !skipToken && !isRetry && path !== REFRESH_PATH;
      if (!mayRepeat || !(await this.renewToken(token))) {
        if (download && isSuccess(reply.code)) return noFile;
        await this.heedRejection(reply, token, generation);
        return reply as ApiEnvelope<T>;
      }
    } catch (error) {
      failIfAborted(signal);
      if (error instanceof Error && error.name === 'AbortError') throw error;
      return transportFailed;
    }
    return this.request<T>(path, request, skipToken, true, replyKind);
  }

  resolveEndpoint(path: string): string {
    return resolveTrustedAPIURL(this.baseURL, path);
  }

  applyClientMetadata(headers: Record<string, string>): void {
    applyClientMetadata(headers);
  }

  /** One exchange with the server: sealed, sent and opened. */
  private async ask(
    path: string,
    { method = 'GET', body, signal }: ApiRequest,
    headers: Record<string, string>,
    download: boolean,
  ): Promise<Answer> {
    const shielded = await shieldRequest(path, body, headers).catch(() => null);
    if (!shielded) return { reply: encryptionFailed, isServers: false };
    failIfAborted(signal);
    const url = this.resolveEndpoint(path);
    const response = await sendHttps({ url, method, headers, body: shielded.body, signal, download });
    const { status } = response;
    heedServerTime(response.headers.get('Date'));
    if (download && isFile(response)) {
      const data = await response.blob();
      return { reply: { code: status, success: true, message: '下载成功', data }, isServers: false };
    }
    return { ...(await readReply(response, shielded)), status };
  }

  /** Called after a refusal. Another request may have renewed the token already; then that one is used. */
  private renewToken(refused: string | null): Promise<string | null> {
    if (this.accessToken === refused) this.accessToken = null;
    return this.getAccessToken();
  }

  /** Only a request with the learner's token can end the learner's session. */
  private async heedRejection(reply: ApiEnvelope, token: string | null, generation: number): Promise<void> {
    if (!token || !isSessionRejected(reply) || generation !== this.getSessionGeneration()) return;
    await this.clearAuthState('invalidated');
  }
}

export const mobileApiClient = new MobileApiClient(API_BASE_URL);
