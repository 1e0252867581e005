import { expect, test } from 'vitest';
import { sealRequest, signUp, turn } from '../../testing/client';

const { idOf } = await import('../../content/sentenceWords');

const BOOKS = '/api/words/custom-books';

test('favourites are one book, whose words can be taken home as a table', async () => {
  const { ask, token } = await signUp();
  const create = () => ask('POST', BOOKS, { name: '收藏', languageCode: 'kr', bookType: 'favorite' });
  const { id: bookId } = (await create()).data;
  expect((await create()).data.id).toBe(bookId);

  const found = (await ask('POST', '/api/search/words', { q: '도마' })).data.records;
  const [{ id: board }] = found;
  await ask('POST', `${BOOKS}/collect`, { wordId: board, bookId });
  await ask('POST', `${BOOKS}/${bookId}/words`, { word: '=1+"1",\n2', translation: '-지만' });
  const wordIds = [board, 'krkt000003'];
  const { items } = (await ask('POST', `${BOOKS}/collect/check`, { wordId: wordIds[0], wordIds })).data;
  expect(items).toEqual({
    [board]: { collected: true, books: [bookId] },
    krkt000003: { collected: false, books: [] },
  });

  const notes = async () => (await ask('POST', '/api/notebook/entries/list', {})).data.entries;
  const [{ id: noteId }] = await notes();
  await ask('PATCH', `/api/notebook/entries/${noteId}/note`, { userNote: '木头的' });

  const body = { format: 'csv', includeFields: ['word', 'translation', 'note'], sortBy: 'date' };
  const { url, init } = await sealRequest('POST', `${BOOKS}/${bookId}/export`, body, {
    Authorization: `Bearer ${token}`,
  });
  const file = await fetch(url, init);
  expect(file.headers.get('Content-Disposition')).toMatch(/^attachment;/);
  expect((await file.text()).split('\r\n')).toEqual([
    '"word","translation","note"',
    '"도마","砧板","木头的"',
    '"\'=1+""1"",\n2","-지만",""',
    '',
  ]);

  const stranger = await signUp();
  expect((await stranger.ask('DELETE', `${BOOKS}/${bookId}`)).code).toBe(404);

  // With the book its words leave the notebook, but for what the learner wrote.
  await ask('POST', `${BOOKS}/collect`, { wordId: 'krkt000003', bookId });
  expect(await notes()).toHaveLength(2);
  await ask('DELETE', `${BOOKS}/${bookId}`);
  expect(await notes()).toMatchObject([{ id: noteId }]);
});

test('a dictionary word that no book teaches is found, kept, learned and asked again like any other', async () => {
  const { id: user, ask } = await signUp();
  const { id: bookId } = (await ask('POST', BOOKS, { name: '歌', languageCode: 'kr' })).data;
  const search = async () => (await ask('POST', `${BOOKS}/search`, { keyword: '사랑', bookId })).data[0];
  const { id: love, word, courseName } = await search();
  expect([word, courseName]).toEqual(['사랑', '']);
  await ask('POST', `${BOOKS}/collect`, { wordId: love, bookId });
  expect(await search()).toMatchObject({ isInBook: true });

  await ask('PUT', `${BOOKS}/${bookId}/words/${love}`, { rating: 0, actionId: 'sung' });
  const own = async () => (await ask('POST', `${BOOKS}/words/list`, { bookId })).data.items;
  expect(await own()).toMatchObject([{ word: '사랑', status: 'learning' }]);
  const { records, total } = (await ask('GET', '/api/book/library/words')).data;
  expect([records[0].id, records[0].reviewCount, total]).toEqual([love, 1, 1]);
  expect((await ask('POST', '/api/book/list', {})).data.records).toMatchObject([{ id: love }]);

  await turn('clock', { user, days: 1 });
  const book = { bookId: 'krKitchen001', bookType: 'system' };
  const plan = async () =>
    (await ask('POST', '/api/words/vocabulary/learning-plan/daily-words', book)).data.words;
  expect((await plan())[0]).toMatchObject({ wordId: love, word: '사랑', status: 'forgotten' });
  await ask('POST', '/api/classroom/rate-word', { ...book, wordId: love, rating: 2 });
  expect((await plan())[0]).toMatchObject({ status: 'new' });
  expect(await own()).toMatchObject([{ status: expect.stringMatching(/learning|mastered/) }]);
});

test('a word keeps what was learned of it when a book begins to teach it', async () => {
  const { ask } = await signUp();
  const { id: bookId } = (await ask('POST', BOOKS, { name: '厨房', languageCode: 'kr' })).data;
  const wordId = idOf('kr', '도마');
  expect((await ask('POST', `${BOOKS}/collect`, { wordId, bookId })).code).toBe(200);
  const { items } = (await ask('POST', `${BOOKS}/words/list`, { bookId })).data;
  expect(items).toMatchObject([{ id: wordId, word: '도마', translation: '砧板' }]);
});

test('an own book is read page by page, through a search and by what is known of its words', async () => {
  const { ask } = await signUp();
  const { id: bookId } = (await ask('POST', BOOKS, { name: '旅行', languageCode: 'kr' })).data;
  const [{ id: board }] = (await ask('POST', '/api/search/words', { q: '도마' })).data.records;
  await ask('POST', `${BOOKS}/collect`, { wordId: board, bookId });
  for (const word of ['여권', '여행사', '공항']) await ask('POST', `${BOOKS}/${bookId}/words`, { word });
  const read = async (filter: object) => {
    const { items, pagination } = (await ask('POST', `${BOOKS}/words/list`, { bookId, ...filter })).data;
    return [items.map(({ word }: { word: string }) => word), pagination.total];
  };
  expect(await read({ page: 2, pageSize: 3 })).toEqual([['공항'], 4]);
  expect(await read({ keyword: '砧板' })).toEqual([['도마'], 1]);
  expect(await read({ keyword: '여', pageSize: 1 })).toEqual([['여권'], 2]);
  await ask('PUT', `${BOOKS}/${bookId}/words/${board}`, { rating: 0 });
  expect(await read({ status: 'learning' })).toEqual([['도마'], 1]);
});

test('new, learning and mastered words add up, and a table can be sorted by them', async () => {
  const { ask, token } = await signUp();
  const { id: bookId } = (await ask('POST', BOOKS, { name: '旅行', languageCode: 'kr' })).data;
  const add = async (word: string) => (await ask('POST', `${BOOKS}/${bookId}/words`, { word })).data.id;
  const [{ id: board }] = (await ask('POST', '/api/search/words', { q: '도마' })).data.records;
  await ask('POST', `${BOOKS}/collect`, { wordId: board, bookId });
  await ask('POST', '/api/book/library/words/action', { wordIds: [board], action: 'permanent' });
  const passport = await add('여권');
  const airport = await add('공항');
  const rate = (id: string) => ask('PUT', `${BOOKS}/${bookId}/words/${id}`, { rating: 0 });
  await rate(passport);
  const [book] = (await ask('POST', `${BOOKS}/list`, {})).data;
  expect(book).toMatchObject({ wordCount: 3, learnedCount: 1, masteredCount: 1 });

  const body = { format: 'csv', includeFields: ['word', 'status', 'tags', 'reviewCount'], sortBy: 'status' };
  const { url, init } = await sealRequest('POST', `${BOOKS}/${bookId}/export`, body, {
    Authorization: `Bearer ${token}`,
  });
  expect((await (await fetch(url, init)).text()).split('\r\n')).toEqual([
    '"word","status","tags","reviewCount"',
    '"공항","new","","0"',
    '"여권","learning","","1"',
    '"도마","mastered","","0"',
    '',
  ]);

  // Its review is still going on.
  await ask('DELETE', `${BOOKS}/${bookId}/words/${airport}`);
  expect((await rate(airport)).code).toBe(200);
  await ask('DELETE', `${BOOKS}/${bookId}`);
  expect((await rate(passport)).code).toBe(200);
});

test('a book and a word that arrive again are the same, written as they were sent last', async () => {
  const { ask } = await signUp();
  const clientId = 'b'.repeat(32);
  const make = (name: string) => ask('POST', BOOKS, { clientId, name, languageCode: 'kr' });
  const { id: bookId } = (await make('旅')).data;
  expect((await make('旅行')).data).toMatchObject({ id: bookId, name: '旅行' });

  const add = (word: string) => ask('POST', `${BOOKS}/${bookId}/words`, { clientId, word });
  const { id } = (await add('여')).data;
  await ask('PUT', `${BOOKS}/${bookId}/words/${id}`, { rating: 0 });
  expect((await add('여권')).data).toMatchObject({ id, word: '여권', status: 'learning' });
  const [book, ...others] = (await ask('POST', `${BOOKS}/list`, {})).data;
  expect([book.wordCount, others]).toEqual([1, []]);
});

test.each([
  ['blank', { name: ' ' }],
  ['endless', { name: '书'.repeat(51) }],
  ['half a character', { name: '旅\ud83d' }],
])('a book is not called something %s', async (_, texts) => {
  const { ask } = await signUp();
  expect((await ask('POST', BOOKS, texts)).code).toBe(400);
  expect((await ask('POST', BOOKS, { name: '😀'.repeat(50) })).code).toBe(200);
});
