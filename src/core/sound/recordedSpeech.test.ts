import { beforeEach, expect, test, vi } from 'vitest';

const requests: string[] = [];
let answer: () => { status: number; body: unknown };
vi.mock('../../platform/httpsClient', () => ({
  sendHttps: async ({ url, headers }: { url: string; headers: object }) => {
    requests.push(`${new URL(url).pathname} ${JSON.stringify(headers)}`);
    const { status, body } = answer();
    return { status, text: async () => JSON.stringify(body) };
  },
}));

const KEY = '177c3bb0ef162fd08b2c87ae4664e8c0300f168625b8f3969535d89be1ba0fc7';
let resolveRecordedAudioURL: typeof import('./recordedSpeech').resolveRecordedAudioURL;

beforeEach(async () => {
  requests.length = 0;
  answer = () => ({ status: 200, body: { [KEY]: 'https://media.norvaword.example/hello.mp3' } });
  vi.resetModules();
  ({ resolveRecordedAudioURL } = await import('./recordedSpeech'));
});

test('two lookups at once ask for one bucket, as nobody', async () => {
  const found = await Promise.all([
    resolveRecordedAudioURL('안녕하세요', 'ko-KR'),
    resolveRecordedAudioURL('  안녕하세요\n', 'kr'),
  ]);
  expect(found).toEqual(Array(2).fill('https://media.norvaword.example/hello.mp3'));
  expect(requests).toEqual(['/tts/recorded-catalog-v1/kr/17.json {}']);
});

test('a language without recordings asks nothing', async () => {
  expect(await resolveRecordedAudioURL('你好', 'zh-TW')).toBeNull();
  expect(requests).toEqual([]);
});

test.each([
  ['missing', 404, {}],
  ['no catalogue', 200, [KEY]],
])('a bucket that is %s counts as empty and is asked for again', async (_, status, body) => {
  answer = () => ({ status, body });
  expect(await resolveRecordedAudioURL('안녕하세요', 'kr')).toBeNull();
  expect(await resolveRecordedAudioURL('안녕하세요', 'kr')).toBeNull();
  expect(requests).toHaveLength(2);
});
