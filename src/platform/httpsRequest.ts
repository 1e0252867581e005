export interface HttpsRequest {
  url: string;
  method: string;
  headers: Record<string, string>;
  /** JSON text or form data; uploads and downloads get more time than plain calls. */
  body?: string | FormData;
  signal?: AbortSignal;
  download?: boolean;
}

export interface HttpsReply {
  status: number;
  headers: Headers;
  text(): Promise<string>;
  blob(): Promise<Blob>;
}

const PATIENCE_MS = 30_000;
const TRANSFER_PATIENCE_MS = 180_000;

/**
 * Sends the request and reads its answer. When that takes too long it fails like a lost connection: an abort would tell
 * the caller that nobody wants the answer any more.
 */
export async function sendWithin(
  request: HttpsRequest,
  send: (url: string, init: RequestInit) => Promise<Response>,
): Promise<HttpsReply> {
  const { url, method, headers, body, signal, download } = request;
  const patience = download || body instanceof FormData ? TRANSFER_PATIENCE_MS : PATIENCE_MS;
  const stop = new AbortController();
  let isLate = false;
  const timer = setTimeout(() => {
    isLate = true;
    stop.abort();
  }, patience);
  const abort = () => stop.abort();
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  const done = () => {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  };
  const fail = (error: unknown): never => {
    done();
    throw isLate ? new TypeError('Timed out') : error;
  };
  const reading =
    <T>(read: () => Promise<T>) =>
    () =>
      read().finally(done).catch(fail);

  try {
    const response = await send(url, { method, headers, body, signal: stop.signal });
    if (response.status >= 300 && response.status < 400) throw new TypeError('Redirect refused');
    return {
      status: response.status,
      headers: response.headers,
      text: reading(() => response.text()),
      blob: reading(() => response.blob()),
    };
  } catch (error) {
    return fail(error);
  }
}
