import { expect, test } from 'vitest';
import { connect, signUp } from '../../testing/client';

test('a chapter counts once, under the id of the tree, whichever of its two ids is told', async () => {
  const { ask } = await signUp();
  for (const chapterId of ['ch_kr_want-to', 'ch_kr_11001', 'ch_kr_want-to']) {
    expect((await ask('POST', '/api/learn/grammar/chapter/complete', { chapterId })).code).toBe(200);
  }
  const { data } = await ask('POST', '/api/learn/grammar/progress', { languageCode: 'kr' });
  expect(data).toEqual({ completedChapterIds: ['ch_kr_11001'], totalCompleted: 1 });
  const unknown = { chapterId: 'constructor' };
  expect((await ask('POST', '/api/learn/grammar/chapter/complete', unknown)).code).toBe(404);
});

test('where the academy teaches grammar, its lessons are the chapters, and count for both', async () => {
  const { id, ask } = await signUp();
  const { data: tree } = await ask('POST', '/api/learn/grammar/tree', { languageCode: 'fr' });
  const [first] = tree[0].subcategories[0].chapters;
  const body = { languageCode: 'fr', id: first.id };
  const { data: chapter } = await ask('POST', '/api/learn/grammar/chapter', body);
  expect(chapter.content.match(/^## .+/gm)).toEqual(['## 讲解', '## 例句', '## 单词']);
  const changes = [{ scope: 'grammar-points', itemKey: first.id, completed: true }];
  const sync = { languageCode: 'fr', accountId: id, changes };
  await ask('POST', '/api/learn/academy/progress/sync', sync);
  const { data } = await ask('POST', '/api/learn/grammar/progress', { languageCode: 'fr' });
  expect(data.completedChapterIds).toEqual([first.id]);
});

test('a chapter of another edition is a lesson with its words, and search finds it', async () => {
  const ask = connect('', 'th');
  const { data } = await ask('POST', '/api/learn/grammar/chapter', { id: 'ch_th_negation-mai' });
  const { lang, examples, quizzes, inlineLookups } = JSON.parse(data.content);
  expect([data.id, lang, examples.length, quizzes.length]).toEqual(['ch_th_negation-mai', 'th', 3, 2]);
  expect(inlineLookups[0]).toMatchObject({ sourceToken: 'ผม', contextSentence: examples[0].text });
  const found = await ask('POST', '/api/learn/search/unified', {
    q: 'ไม่',
    language: 'th',
    types: ['grammar'],
  });
  expect(JSON.stringify(found.data)).toContain('ch_th_negation-mai');
});

test('titles quote Cantonese in the script that the learner reads', async () => {
  const ask = connect('', 'yue');
  const introductions = async (script: string) => {
    const { data } = await ask('POST', '/api/learn/grammar/categories', { languageCode: 'yue', script });
    return data.map(({ description }: { description: string }) => description);
  };
  expect(await introductions('hant')).toContain('係、唔、有和冇。');
  expect(await introductions('hans')).toContain('系、唔、有和冇。');
});

test('a guest reads the library, and has no progress to be told', async () => {
  const ask = connect('', 'kr');
  expect((await ask('POST', '/api/learn/grammar/categories', { languageCode: 'kr' })).code).toBe(200);
  expect((await ask('POST', '/api/learn/grammar/progress', { languageCode: 'kr' })).code).toBe(401);
});

test('a sticker event counts once', async () => {
  const { ask } = await signUp();
  const event = { series: 'speak', eventKey: 'kr:1:1', timeZone: 'Asia/Shanghai' };
  const accepted = async () => (await ask('POST', '/api/me/stickers/events', event)).data.accepted;
  expect([await accepted(), await accepted()]).toEqual([true, false]);
});
