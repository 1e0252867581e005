/*
 * Runs the endpoint objects against a fake server and checks the requests they send and the data
 * they hand back. Before each test the device storage is emptied and a new fake server is
 * installed, whose reply is whatever the shared `answer` holds at the moment of the call. The
 * table test compares the full list of requests with a single expected line, so an extra request
 * fails just as a wrong one does. The other tests cover the stored user, the gaps in catalogue
 * entries and the content hash.
 */
import { beforeEach, expect, test } from 'vitest';
import { storage } from '../storage/storage';
import { authApi } from './authApi';
import { bookApi } from './bookApi';
import { classroomApi } from './classroomApi';
import { customBooksApi } from './customBooksApi';
import { eliminateApi } from './eliminateApi';
import { examApi } from './examApi';
import { type FakeRequest, fakeServer, refusal } from './fakeServer';
import { learningReportApi } from './learningReportApi';
import { libraryApi } from './libraryApi';
import { generateContentHash } from './notebookApi';
import { searchApi } from './searchApi';
import { stickerApi } from './stickerApi';
import { vocabularyApi } from './vocabularyApi';

/**
 * The fake server appends to this array. It is replaced before each test, so it holds just the
 * requests of the running one.
 */
let requests: FakeRequest[];
/**
 * Read at each request, so a test can change the reply between two calls.
 */
let answer: unknown;

beforeEach(() => {
  storage.clear();
  answer = null;
  requests = fakeServer(() => {
    // A thrown refusal comes back to the endpoint as an envelope with its code, while another kind
    // of error makes the call itself reject.
    if (answer instanceof Error) throw answer;
    return answer;
  });
});

/** A request in one line; "-" stands for one without a token. */
const inOneLine = ({ method, path, body, skipToken }: FakeRequest) =>
  [skipToken && '-', method, path, body && JSON.stringify(body)].filter(Boolean).join(' ');

// Bodies are compared as JSON text, so the order of members counts: the book list row passes
// `userId` last and still expects it first. Members that are undefined do not appear, because the
// fake server passes each request through JSON. Several rows pin down adjusted values: a width of
// 320.6 is sent as 321, a height of 199.4 as 199, and page 0 as page 1.
test.each<[string, () => Promise<unknown>]>([
  ['- POST /api/auth/logout {}', () => authApi.logout()],
  ['- GET /api/auth/apple/web/config?appId=a%26b', () => authApi.appleWebConfig('a&b')],
  ['- POST /api/settings/languages/books {"code":"ja"}', () => vocabularyApi.getPublicCatalog('')],
  [
    'POST /api/words/vocabulary/learning-plan/daily-words {"userId":"7","bookId":"b","includeCompleted":true}',
    () => vocabularyApi.getDailyStudyWords('7', 'b', undefined, { includeCompleted: true }),
  ],
  [
    'POST /api/words/vocabulary/browse {"userId":"7","bookId":"b","offset":0,"limit":50}',
    () => vocabularyApi.browseWordBook('7', 'b'),
  ],
  [
    '- POST /api/guest/handwriting/recognize {"trace":[],"language":"ko","width":321,"height":199}',
    () => classroomApi.recognizeHandwriting([], 'ko', 320.6, 199.4, { guest: true }),
  ],
  [
    'POST /api/classroom/handwriting/recognize {"trace":[],"language":"ko","width":1,"height":1}',
    () => classroomApi.recognizeHandwriting([], 'ko', 1, 1),
  ],
  [
    'POST /api/words/eliminate/words {"userId":"7","count":8,"order":"random","language":"kr"}',
    () => eliminateApi.getEliminateWords({ userId: '7', language: 'kr' }),
  ],
  [
    'DELETE /api/words/custom-books/collect?wordId=a+b&bookId=f',
    () => customBooksApi.uncollectWord('7', 'a b', 'f'),
  ],
  [
    'POST /api/words/custom-books/collect/check {"userId":"7","wordId":"a","wordIds":["a","b"]}',
    () => customBooksApi.checkCollectedBatch('7', ['a', 'b']),
  ],
  [
    'POST /api/words/learning-report/list {"userId":"7","languageCode":"kr","page":1,"pageSize":20}',
    () => learningReportApi.getReports({ userId: '7', language: 'kr', page: 0 }),
  ],
  [
    'GET /api/book/library/words?bookId=b&sort=recent&page=1&pageSize=50',
    () =>
      libraryApi.getWords({
        bookId: 'b',
        languageCode: 'kr',
        search: '',
        sort: 'recent',
        page: 1,
        pageSize: 50,
      }),
  ],
  [
    'POST /api/book/list {"userId":"7","languageCode":"kr","category":"all","page":1,"pageSize":20}',
    () =>
      bookApi.getUnifiedBookList({
        pageSize: 20,
        page: 1,
        category: 'all',
        languageCode: 'kr',
        userId: '7',
      }),
  ],
  ['GET /api/exam/papers', () => examApi.listPapers()],
  ['GET /api/exam/papers/p/questions?includeTeaching=false', () => examApi.listQuestions('p')],
  [
    'GET /api/exam/me/reviews?languageCode=kr&summaryOnly=true',
    () => examApi.getReviewSummary({ languageCode: 'kr', examFamily: '' }),
  ],
  [
    'DELETE /api/exam/drafts?targetType=paper&targetId=p&mode=practice',
    () => examApi.deleteAttemptDraft({ targetType: 'paper', targetId: 'p' }),
  ],
  [
    '- GET /api/search/words?q=guten+Tag&page=1&pageSize=5',
    () => searchApi.searchPublicWordsGet({ q: 'guten Tag' }),
  ],
  ['- GET /api/search/random-word', () => searchApi.getPublicRandomWordDetail()],
  [
    'GET /api/learn/search/word/a%2Fb?script=hant&dialect=hk',
    () => searchApi.getWordDetail('a/b', { script: 'hant', dialect: 'hk' }),
  ],
  ['GET /api/me/stickers', () => stickerApi.getWall()],
  ['GET /api/me/stickers?tz=Asia%2FSeoul', () => stickerApi.getWall('Asia/Seoul')],
])('sends %s', async (request, call) => {
  // The data of the reply is null here, so each call must also get through an empty answer without
  // throwing.
  await call();
  expect(requests.map(inOneLine)).toEqual([request]);
});

test('the signed-in learner is read from the device until somebody insists', async () => {
  answer = { id: '7' };
  await authApi.getUserInfo();
  // From now on the server would refuse, so a good result from the next call can only have come
  // from the device.
  answer = refusal(500);
  expect((await authApi.getUserInfo()).data).toEqual({ id: '7' });
  expect(requests).toHaveLength(1);
  // Passing `true` goes past the stored user to the server, and the refusal reaches the caller.
  expect((await authApi.getUserInfo(true)).code).toBe(500);
  // The failed refresh must not have wiped or replaced the stored user.
  expect((await authApi.getUserInfo()).data).toEqual({ id: '7' });
});

test('a catalogue entry with gaps becomes a whole record', async () => {
  // Each member shows another kind of gap: a name of blanks, an empty cover and a count below
  // zero.
  answer = [{ id: 'b', bookName: ' ', bookCover: '', wordCount: -3 }];
  const { data } = await vocabularyApi.getPublicCatalog('kr');
  // `toEqual` ignores members that are undefined, so the missing cover and description need no
  // mention.
  expect(data).toEqual([{ id: 'b', course: '未命名词书', keywords: [], totalWords: 0 }]);
  answer = { books: [] };
  // Data that is not a list is handed on as the very same object, which is why this uses `toBe`.
  expect((await vocabularyApi.getPublicCatalog('kr')).data).toBe(answer);
});

test('a content hash follows the content, not the order of its members', () => {
  // The text is `{}`, with the character codes 123 and 125: 31 * 123 + 125 = 3938, which is `31e`
  // in base 36.
  expect(generateContentHash({})).toBe('31e');
  expect(generateContentHash({ a: 1, b: 2 })).toBe('kz8hg0');
  expect(generateContentHash({ b: 2, a: 1 })).toBe('kz8hg0');
});
