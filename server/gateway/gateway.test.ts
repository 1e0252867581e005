import { afterAll, expect, test } from 'vitest';
import { CLIENT_HEADERS, connect, ORIGIN, type Sealed, sealRequest, signUp } from '../testing/client';

const QUERY = { q: '도마', language: 'kr' };
const search = (more?: object) => sealRequest('POST', '/api/search/words', { ...QUERY, ...more });

const withHeader = ({ init, ...sealed }: Sealed, name: string, value: string): Sealed => ({
  ...sealed,
  init: { ...init, headers: { ...init.headers, [name]: value } },
});

test.each<[string, () => Promise<Sealed>, number, string]>([
  [
    'unsigned',
    async () => withHeader(await search(), 'X-Encryption-Sign', ''),
    400,
    'ENCRYPTION_HANDSHAKE_FAILED',
  ],
  [
    'with the body of another request',
    async () => {
      const [one, other] = [await search(), await search()];
      return { ...one, init: { ...one.init, body: other.init.body } };
    },
    400,
    'ENCRYPTION_HANDSHAKE_FAILED',
  ],
  [
    'in the clear',
    async () => {
      const init = { method: 'POST', headers: CLIENT_HEADERS, body: JSON.stringify(QUERY) };
      return { ...(await search()), init };
    },
    400,
    'ENCRYPTION_HANDSHAKE_FAILED',
  ],
  [
    'as a form, which needs no signature,',
    async () => {
      const body = new FormData();
      body.append('q', '도마');
      const { 'Content-Type': _, ...headers } = CLIENT_HEADERS;
      return { ...(await search()), init: { method: 'POST', headers, body: body as never } };
    },
    400,
    'ENCRYPTION_HANDSHAKE_FAILED',
  ],
  ['oversized', () => search({ padding: 'x'.repeat(2_000_000) }), 413, 'REQUEST_TOO_LARGE'],
  [
    'from an old client',
    async () => withHeader(await search(), 'X-Client-Security-Version', '2'),
    426,
    'MOBILE_CLIENT_UPGRADE_REQUIRED',
  ],
  [
    'past the gateway',
    async () => ({ ...(await search()), url: `${ORIGIN}/api/search/words` }),
    403,
    'GATEWAY_REQUIRED',
  ],
])('a request %s is refused', async (_, make, status, errorCode) => {
  const { url, init } = await make();
  const response = await fetch(url, init);
  expect(await response.json()).toMatchObject({ code: status, data: null, errorCode });
  expect(response.status).toBe(status);
});

test('a request counts once, and its reply opens with its own key only', async () => {
  const sealed = await search();
  const first = await fetch(sealed.url, sealed.init);
  expect((await (await search()).open(first.clone())).errorCode).toBe('RESPONSE_DECRYPTION_FAILED');
  expect((await sealed.open(first)).data).toMatchObject({ records: [{ word: '도마', translation: '砧板' }] });
  expect((await fetch(sealed.url, sealed.init)).status).toBe(400);
});

test('what no feature answers is refused in the learner’s language, never taken for saved', async () => {
  const inEnglish = { 'X-UI-Locale': 'en' };
  const { url, init, open } = await sealRequest('POST', '/api/a/page/of/tomorrow', { answer: 1 }, inEnglish);
  const refused = await fetch(url, init);
  expect(refused.status).toBe(501);
  expect(await open(refused)).toMatchObject({
    success: false,
    data: null,
    message: 'This isn’t supported yet. Nothing was saved.',
  });
});

test('a refusal of a feature is sealed like any answer, and nonsense is refused, not fatal', async () => {
  const ask = connect();
  expect(await ask('GET', '/api/auth/info')).toMatchObject({ code: 401, success: false });
  expect(await ask('POST', '/api/auth/login', { identifier: 7, password: ['x'] })).toMatchObject({
    code: 400,
  });
});

test.each([
  ['/api/words/vocabulary/browse', { bookId: 'krKitchen001', filter: '__proto__' }],
  ['/api/guest/handwriting/recognize', { language: 'constructor', trace: [[[1, 50], [1, 50], []]] }],
])('%s takes no name that every object has for one of its own', async (path, body) => {
  expect((await (await signUp()).ask('POST', path, body)).code).toBe(200);
});

afterAll(async () => {
  // Whatever was sent above, the server is still there.
  expect((await connect()('POST', '/api/search/words', QUERY)).code).toBe(200);
});
