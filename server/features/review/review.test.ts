import { expect, it } from 'vitest';
import { dayOf } from '../../clock';
import { signUp, turn } from '../../testing/client';

it('brings finished items back on later days, the longest due first', async () => {
  const { id, ask } = await signUp();
  const review = (path: string, body: object = {}) =>
    ask('POST', `/api/words/starter-review/${path}`, { languageCode: 'ko', ...body });
  const due = async () => {
    const { items } = (await review('state', { languageCode: 'kr' })).data as {
      items: { itemKey: string; dueNow: boolean }[];
    };
    return items.flatMap(({ itemKey, dueNow }) => (dueNow ? [itemKey] : []));
  };
  const onDay = (days: number) => turn('clock', { user: id, days });

  await review('enroll', { itemKeys: ['letter:ㅏ', 'vocab:p:a:b ', 'letter:ㅏ'] });
  expect(await due()).toEqual([]);
  await onDay(1);
  await review('enroll', { itemKeys: ['letter:ㅏ', 'letter:ㅓ'] });
  expect(await due()).toEqual(['letter:ㅏ', 'vocab:p:a:b ']);
  await review('rate', { itemKey: 'letter:ㅏ', rating: 3 });
  await review('rate', { itemKey: 'vocab:p:a:b ', rating: 0 });
  expect(await due()).toEqual([]);
  await onDay(2);
  expect(new Set(await due())).toEqual(new Set(['vocab:p:a:b ', 'letter:ㅓ']));
  await onDay(30);
  expect((await due()).at(-1)).toBe('letter:ㅏ');
  await review('unenroll', { itemKeys: ['letter:ㅏ'] });
  expect(await due()).toHaveLength(2);

  expect((await review('rate', { itemKey: 'letter:ㅏ', rating: 2 })).code).toBe(404);
  expect((await review('rate', { itemKey: 'letter:ㅓ', rating: 4 })).code).toBe(400);
});

it('counts a review from the day on which it was given, unless that cannot be', async () => {
  const { id, ask } = await signUp();
  const review = (path: string, body: object = {}) =>
    ask('POST', `/api/words/starter-review/${path}`, { languageCode: 'kr', ...body });
  const day = (days: number) => dayOf(Date.now() + days * 86_400_000);
  await review('enroll', { itemKeys: ['offline', 'too early', 'ahead'] });
  await turn('clock', { user: id, days: 3 });
  await review('rate', { itemKey: 'offline', rating: 0, day: day(1) });
  await review('rate', { itemKey: 'too early', rating: 0, day: day(0) });
  await review('rate', { itemKey: 'ahead', rating: 0, day: day(9) });
  expect((await review('rate', { itemKey: 'ahead', rating: 0, day: 'today' })).code).toBe(400);
  expect((await review('state')).data.items).toEqual([
    { itemKey: 'offline', dueNow: true },
    { itemKey: 'too early', dueNow: false },
    { itemKey: 'ahead', dueNow: false },
  ]);
});

it.each([
  ['of an older day is passed over', 2, { day: 1, rating: 0 }, false],
  ['of the same day counts where it was the worse one', 2, { day: 3, rating: 0 }, true],
  ['of the same day puts nothing off', 0, { day: 3, rating: 3 }, true],
])('an answer that another device sends late %s', async (_, known, late, isDueNext) => {
  const { id, ask } = await signUp();
  const review = (path: string, body: object = {}) =>
    ask('POST', `/api/words/starter-review/${path}`, { languageCode: 'kr', itemKey: 'a', ...body });
  const day = (days: number) => dayOf(Date.now() + days * 86_400_000);
  await review('enroll', { itemKeys: ['a'] });
  await turn('clock', { user: id, days: 3 });
  await review('rate', { rating: known, day: day(3) });
  expect((await review('rate', { ...late, day: day(late.day) })).code).toBe(200);
  await turn('clock', { user: id, days: 4 });
  expect((await review('state')).data.items).toEqual([{ itemKey: 'a', dueNow: isDueNext }]);
});

it('keeps one list for each language that is taught, whatever clients call it', async () => {
  const { ask } = await signUp();
  const enroll = async (languageCode: string) =>
    (await ask('POST', '/api/words/starter-review/enroll', { languageCode, itemKeys: [languageCode] })).code;
  const state = async (languageCode: string) =>
    (await ask('POST', '/api/words/starter-review/state', { languageCode })).data.items.length;
  for (const code of ['kr', 'ko', 'ja', 'jp', 'yue', 'en']) expect(await enroll(code), code).toBe(200);
  expect([await state('kr'), await state('ja'), await state('yue')]).toEqual([2, 2, 1]);
  for (const code of ['xx', 'constructor']) expect(await enroll(code), code).toBe(400);
});
