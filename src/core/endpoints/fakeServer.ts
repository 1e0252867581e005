import { type ApiClient, setApiClient } from '../api/apiClient';
import { useLearner } from '../learner';
import type { ApiEnvelope } from '../records/envelope';
import { mobileUserCache, setUserCache } from '../userCache';

export interface FakeRequest {
  method: string;
  path: string;
  // biome-ignore lint/suspicious/noExplicitAny: a test knows what it has sent.
  body?: any;
  skipToken?: boolean;
}

class Refusal extends Error {
  constructor(readonly envelope: ApiEnvelope) {
    super(envelope.message);
  }
}

/** To be thrown by an answer: the server's envelope with this code. */
export const refusal = (code: number, message = `code ${code}`, errorCode?: string) =>
  new Refusal({ code, message, errorCode, data: null });

/** For tests: stands behind all endpoints, answers with what `answer` gives as data, and lists what was asked. */
export function fakeServer(answer: (request: FakeRequest) => unknown = () => ({})): FakeRequest[] {
  const requests: FakeRequest[] = [];
  async function reply(request: FakeRequest): Promise<ApiEnvelope> {
    // As the server would read it: members without a value are not there.
    const seen = JSON.parse(JSON.stringify(request)) as FakeRequest;
    requests.push(seen);
    try {
      return { code: 200, success: true, data: await answer(seen), message: '' };
    } catch (error) {
      if (error instanceof Refusal) return error.envelope;
      throw error;
    }
  }
  const write = (method: string) => (path: string, body?: unknown, skipToken?: boolean) =>
    reply({ method, path, body, skipToken });
  const client = {
    getAuthToken: async () => (useLearner.getState().status === 'authenticated' ? 'token' : null),
    get: (path: string, skipToken?: boolean) => reply({ method: 'GET', path, skipToken }),
    post: write('POST'),
    put: write('PUT'),
    patch: write('PATCH'),
    delete: write('DELETE'),
    async postTransform(path: string, body?: unknown) {
      const { code, data, message } = await reply({ method: 'POST', path, body });
      return { success: code < 300, data, message };
    },
    async postBlob(path: string, body?: unknown) {
      const { code, data, message } = await reply({ method: 'POST', path, body });
      if (code >= 300) throw new Error(message);
      return new Blob([String(data)]);
    },
  };
  setApiClient(client as unknown as ApiClient);
  setUserCache(mobileUserCache);
  return requests;
}
